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
  /** What the employee typed, each text at the place of its box; one left empty before another has an empty text. */
  custom_answers: readonly string[];
}

/** One touch on a question: a choice, a rating, the text that answers it, or one in the extra box at `index`. */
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

/** Where a question keeps a text. Of a free-text question the answer itself comes first, then the extra boxes. */
export const placeOfText = ({ type }: Pick<SurveyQuestion, 'type'>, index?: number) =>
  index === undefined ? 0 : type === QuestionType.freeText ? index + 1 : index;

export function withAnswer(question: AnsweredQuestion, change: AnswerChange): AnsweredQuestion {
  if ('text' in change) {
    const place = placeOfText(question, change.index);
    const length = Math.max(question.custom_answers.length, place + 1);
    return {
      ...question,
      custom_answers: Array.from({ length }, (_, each) =>
        each === place ? change.text : (question.custom_answers[each] ?? ''),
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

/** Whether the employee has said anything yet. */
export const isBegun = ({ surveyAnswers, custom_answers }: AnsweredQuestion) =>
  custom_answers.some(Boolean) ||
  surveyAnswers.some(({ isChecked = false, value = 1 }) => isChecked || value > 1);

/** The answers as the service takes them. */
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
    custom_answers,
  }));
