import type { QuizId, QuizProgram, QuizQuestion, QuizRecord } from './Quiz';

export const isSame = (one: QuizId, other: QuizId) => String(one) === String(other);

export const chosenAnswers = (record: QuizRecord, program: QuizProgram, question: QuizQuestion) =>
  record
    .find(({ program_id }) => isSame(program_id, program.id))
    ?.questions.find(({ question_id }) => isSame(question_id, question.id))?.answers ?? [];

/** Changes the item that matches, or adds a new one at the end. */
function upsert<Item>(
  items: readonly Item[],
  matches: (item: Item) => boolean,
  change: (item?: Item) => Item,
) {
  return items.some(matches)
    ? items.map((item) => (matches(item) ? change(item) : item))
    : [...items, change()];
}

/** Chooses an answer, or takes the choice back. A question without a choice leaves the record. */
export function toggleAnswer(
  record: QuizRecord,
  program: QuizProgram,
  question: QuizQuestion,
  answer: QuizId,
): QuizRecord {
  const before = chosenAnswers(record, program, question);
  const answers = before.some((id) => isSame(id, answer))
    ? before.filter((id) => !isSame(id, answer))
    : [...before, answer];

  return upsert(
    record,
    ({ program_id }) => isSame(program_id, program.id),
    (known) => ({
      program_id: program.id,
      questions: upsert(
        known?.questions ?? [],
        ({ question_id }) => isSame(question_id, question.id),
        () => ({ question_id: question.id, answers }),
      ).filter((entry) => entry.answers.length > 0),
    }),
  );
}
