import { setTimeout as wait } from 'node:timers/promises';

import { html } from '../replies';
import type { Answer, Question } from './createAnswers';
import { refusalBody } from './sendAnswer';

export const failureKinds = {
  401: 'the session has ended',
  403: 'a permission is missing',
  413: 'a gateway finds the photos too large',
  500: 'the service is broken, and says so in JSON',
  html: 'a web page comes in place of the answer',
  errors: 'the service refuses, with a message',
  empty: 'every list in the answer is empty',
  nothing: 'the work is done, but the answer is empty',
  ignored: 'nothing is done, and the answer is empty',
  offline: 'the service is not reached',
  lost: 'the work is done, but its answer is lost',
  slow: 'the answer takes three seconds',
} as const;

/** `delay`: asked so many milliseconds later. `late`: answered at once, and so long on its way: it may be outdated. */
export type Failure = keyof typeof failureKinds | { delay: number } | { late: number };

interface PlannedFailure {
  call: string;
  failure: Failure;
  times: number;
}

/** Stands for an answer that never comes. */
export const NO_ANSWER = Symbol('no answer');

/** The same answer, with nothing in its lists. */
function withEmptyLists(value: unknown): unknown {
  if (Array.isArray(value)) return [];
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, withEmptyLists(inner)]));
}

/** Of an awkward service's changes of one kind, one in so many has an empty answer. */
const EMPTY_ANSWERS = 3;

/** Makes calls fail on demand. "*" is every call. */
export function createFailures({ isAwkward = false } = {}) {
  let planned: PlannedFailure[] = [];
  const unused = new Set<string>();
  const changes = new Map<string, number>();

  /** Every third change, in turns done and not done. */
  function ownFailure({ name, isChange }: Question): Failure | undefined {
    if (!isAwkward || !isChange) return undefined;
    const count = (changes.get(name) ?? 0) + 1;
    changes.set(name, count);
    if (count % EMPTY_ANSWERS !== 0) return undefined;
    return count % (2 * EMPTY_ANSWERS) === 0 ? 'ignored' : 'nothing';
  }

  function take(names: readonly string[]) {
    const found = planned.find(({ call }) => call === '*' || names.includes(call));
    if (!found) return undefined;
    found.times -= 1;
    unused.delete(found.call);
    if (found.times <= 0) planned = planned.filter((other) => other !== found);
    return found.failure;
  }

  return {
    list: () => planned,
    /** The calls that were to fail, and never came: their names may be misspelt. */
    unused: () => [...unused],
    plan(call: string, failure: Failure, times = Infinity) {
      planned = [...planned.filter((other) => other.call !== call), { call, failure, times }];
      unused.add(call);
    },
    mend(call?: string) {
      planned = call ? planned.filter((failure) => failure.call !== call) : [];
    },
    /** The answer as it leaves the server, after what was planned for its call. */
    async answer(question: Question, path: string): Promise<Answer | typeof NO_ANSWER> {
      const { name, answer, refusal, nothing } = question;
      const failure = take([name, path]) ?? ownFailure(question);
      switch (failure) {
        case undefined:
          return answer();
        case 'offline':
          return NO_ANSWER;
        case 'lost':
          await answer();
          return NO_ANSWER;
        case 'nothing': {
          const { status = 200 } = await answer();
          return status === 200 ? nothing() : refusal();
        }
        case 'ignored':
          return nothing();
        case 'html':
          return { body: html('<h1>Đăng nhập Wi-Fi</h1>') };
        case 'errors':
          return refusal();
        case 'empty': {
          const { status, body } = await answer();
          return { status, body: withEmptyLists(body) };
        }
        case 'slow':
          await wait(3000);
          return answer();
        case 401:
        case 403:
        case 413:
        case 500:
          return { status: failure, body: refusalBody(failure, `Lỗi ${failure}`) };
        default:
          if ('delay' in failure) {
            await wait(failure.delay);
            return answer();
          }
          return wait(failure.late, structuredClone(await answer()));
      }
    },
  };
}

export type Failures = ReturnType<typeof createFailures>;
