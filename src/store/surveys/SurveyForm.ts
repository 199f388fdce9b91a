import type { getSurveyQuery } from '@/__generated__/getSurveyQuery.graphql';

import type { RowOf } from '../kit/RowOf';

/** A questionnaire that is open to the employee. */
export type SurveyForm = RowOf<getSurveyQuery, 'surveyForm'>;
export type SurveyQuestion = NonNullable<SurveyForm['surveyQuestions']>[number];

export const QuestionType = { choice: 0, rating: 1, freeText: 2 } as const;
