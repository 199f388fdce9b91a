import { sendOnce } from '@/data/once/sendOnce';
import { questionManagementClient } from '@/data/rest/clients';
import { restResult, type Asker } from '@/data/rest/restResult';
import type { RestAnswer } from '@/store/RestAnswer';

import { isSame } from './chosenAnswers';
import type { QuizProgram, QuizRecord, QuizResult } from './Quiz';

/** This service keeps to an envelope of its own: a message, and the data right beside it. */
const dataOf = async <Data>(call: Promise<RestAnswer>, asker?: Asker) =>
  (await restResult(call, ({ message }) => message === 'OK', asker)) as unknown as Data;

/** A programme without questions may come without their list, as may a question without answers. */
const withLists = (program: QuizProgram): QuizProgram => ({
  ...program,
  questions: (program.questions ?? []).map((question) => ({ ...question, answers: question.answers ?? [] })),
});

export async function GetAllQuestions(asker?: Asker) {
  const call = questionManagementClient.get({ query: '/program-management/get-questions' });
  const { programs } = await dataOf<{ programs?: QuizProgram[] | null }>(call, asker);
  return (programs ?? []).map(withLists);
}

/** Programmes that were answered are not asked again. */
const areOpen = async (record: QuizRecord) =>
  (await GetAllQuestions()).some(({ id }) => record.some(({ program_id }) => isSame(program_id, id)));

/** The answers are taken once the service says so, even if it gives no result for them. */
export const AwswerStoreQuestion = (user_answers: QuizRecord) =>
  sendOnce<readonly QuizResult[]>({
    name: `quiz ${user_answers.map(({ program_id }) => program_id).join()}`,
    content: user_answers,
    send: async () => {
      const call = questionManagementClient.post({
        query: '/store-question-user-answer',
        variables: { user_answers },
      });
      const results = await dataOf<QuizResult[]>(call);
      return Array.isArray(results) ? results : [];
    },
    findDone: async () => ((await areOpen(user_answers)) ? null : []),
  });
