import { storage } from '@/platform/storage';

import { inSession } from './authFailure';

interface Known<Answer> {
  answer: Promise<Answer>;
  askedAt: number;
}

const FRESH_FOR = 15 * 60_000;

/**
 * Asks a service once and knows the answer until the employee signs out: `const findRoles = forSession(GetRoles)`.
 * Who asks again much later gets the same answer at once, while a new one is fetched for the next time. A failure is
 * not kept.
 */
export function forSession<Variables extends object, Answer>(ask: (variables: Variables) => Promise<Answer>) {
  let owner = storage.get('token');
  let answers = new Map<string, Known<Answer>>();

  function find(variables: Variables): Promise<Answer> {
    const token = storage.get('token');
    if (token !== owner) forget();
    owner = token;

    const question = JSON.stringify(variables);
    const known = answers.get(question);
    const askedAt = Date.now();
    if (known && askedAt - known.askedAt < FRESH_FOR) return known.answer;

    const asked = { answer: inSession(ask(variables)), askedAt };
    const held = answers;
    held.set(question, known ? { ...known, askedAt } : asked);
    asked.answer.then(
      () => held.set(question, asked),
      () => known ?? held.delete(question),
    );
    return known?.answer ?? asked.answer;
  }

  /** What is asked from now on is asked anew. */
  function forget() {
    answers = new Map();
  }

  return Object.assign(find, { forget });
}
