import type { getSurveyQuery } from '@/__generated__/getSurveyQuery.graphql';

/** A questionnaire that is open to the employee. */
export type SurveyForm = NonNullable<getSurveyQuery['response']['surveyForm']>[number];
export type SurveyQuestion = NonNullable<SurveyForm['surveyQuestions']>[number];

export const QuestionType = { choice: 0, rating: 1, freeText: 2 } as const;
