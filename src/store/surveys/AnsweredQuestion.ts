import type { answerSurveyFormMutation } from '@/__generated__/answerSurveyFormMutation.graphql';

import { QuestionType, type SurveyForm, type SurveyQuestion } from './SurveyForm';

type Answer = NonNullable<SurveyQuestion['surveyAnswers']>[number] & {
  /** Of a choice question. */
  isChecked?: boolean;
  /** Of a rating question: the points given. */
  value?: number;
};

/** A question with the answers as the employee gives them. */
export interface AnsweredQuestion extends Omit<SurveyQuestion, 'surveyAnswers'> {
  surveyAnswers: readonly Answer[];
  /** What the employee typed, one entry for each box; a box left empty has an empty text. */
  custom_answers: readonly string[];
}

/** One touch on a question: a choice, a rating, or a text in the only box or in the one at `index`. */
export type AnswerChange = { question_id: number } & (
  | { answer_id: number; isChecked: boolean }
  | { answer_id: number; value: number }
  | { text: string; index?: number }
);

export const unanswered = ({ surveyQuestions }: SurveyForm): AnsweredQuestion[] =>
  (surveyQuestions ?? []).map((question) => ({
    ...question,
    custom_answers: [],
    surveyAnswers: (question.surveyAnswers ?? []).map((answer) => ({
      ...answer,
      ...(question.type === QuestionType.choice && { isChecked: false }),
      ...(question.type === QuestionType.rating && { value: 1 }),
    })),
  }));

export function withAnswer(question: AnsweredQuestion, change: AnswerChange): AnsweredQuestion {
  if ('text' in change) {
    const { text, index } = change;
    if (question.type === QuestionType.freeText || index === undefined) {
      return { ...question, custom_answers: [text] };
    }
    const boxes = Math.max(question.custom_answers.length, index + 1);
    return {
      ...question,
      custom_answers: Array.from({ length: boxes }, (_, box) =>
        box === index ? text : (question.custom_answers[box] ?? ''),
      ),
    };
  }
  const { question_id, answer_id, ...given } = change;
  const isSingleChoice = question.type === QuestionType.choice && question.max_answer === 1;
  return {
    ...question,
    surveyAnswers: question.surveyAnswers.map((answer) => {
      if (answer.db_id === answer_id) return { ...answer, ...given };
      return isSingleChoice ? { ...answer, isChecked: false } : answer;
    }),
  };
}

/** The answers as the service takes them; boxes left empty say nothing. */
export const answersToSend = (
  questions: readonly AnsweredQuestion[],
): answerSurveyFormMutation['variables']['questions'] =>
  questions.map(({ db_id, type, surveyAnswers, custom_answers }) => ({
    question_id: db_id,
    answers:
      type === QuestionType.choice
        ? surveyAnswers.filter(({ isChecked }) => isChecked).map((answer) => ({ answer_id: answer.db_id }))
        : type === QuestionType.rating
          ? surveyAnswers.map((answer) => ({ answer_id: answer.db_id, point: answer.value }))
          : [],
    custom_answers: custom_answers.filter((text) => text !== ''),
  }));
