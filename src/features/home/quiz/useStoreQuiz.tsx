import { useState } from 'react';

import { isSame } from '@/data/once/isSame';
import { quietly } from '@/data/rest/restResult';
import { useOverlay } from '@/navigation/useOverlay';

import { ModalStoreQuestion } from './ModalStoreQuestion';
import type { QuizProgram, QuizRecord, QuizResult } from './Quiz';
import { AwswerStoreQuestion, GetAllQuestions } from './quizCalls';

interface Quiz {
  /** Each list of questions is a quiz of its own, which starts from the beginning. */
  edition: number;
  programs: readonly QuizProgram[];
  results: readonly QuizResult[] | null;
  stage: 'hidden' | 'shown' | 'sending';
}

/** Without an answer there is simply no quiz now. */
const getAllQuestion = () => GetAllQuestions(quietly).catch(() => []);

/** Asks whether there is a quiz to answer, and shows it. */
export function useStoreQuiz() {
  const [quiz, setQuiz] = useState<Quiz>({ edition: 0, programs: [], results: null, stage: 'hidden' });
  const { tell, tellFailure } = useOverlay();
  const change = (changes: Partial<Quiz>) => setQuiz((last) => ({ ...last, ...changes }));

  /** One that is being answered stays, and one that was closed before its end goes on. */
  const showNew = (programs: readonly QuizProgram[]) =>
    setQuiz((last) => {
      if (programs.length === 0 || last.stage !== 'hidden') return last;
      if (!last.results && isSame(last.programs, programs)) return { ...last, stage: 'shown' };
      return { edition: last.edition + 1, programs, results: null, stage: 'shown' };
    });

  async function send(record: QuizRecord) {
    change({ stage: 'sending' });
    try {
      const { result: results, isEarlier } = await AwswerStoreQuestion(record);
      change({ results, stage: isEarlier ? 'hidden' : 'shown' });
      // A quiz is answered once, so there is nothing left to send.
      if (isEarlier)
        tell({
          message: 'Câu trả lời của lần gửi trước đã được ghi nhận, không có những gì bạn vừa sửa.',
        });
    } catch (error) {
      // The quiz lies above the app's dialogs, so it makes room for them, and returns with its answers.
      change({ stage: 'hidden' });
      tellFailure(error, { onClose: () => change({ stage: 'shown' }) });
    }
  }

  return {
    loadQuiz: async () => showNew(await getAllQuestion()),
    quiz: (
      <ModalStoreQuestion
        key={quiz.edition}
        visible={quiz.stage !== 'hidden'}
        storeQuestions={quiz.programs}
        awswerStoreQuestion={quiz.results}
        showLoading={quiz.stage === 'sending'}
        onPressComplete={(record) => void send(record)}
        onPressClose={() => change({ stage: 'hidden' })}
      />
    ),
  };
}
