import type { answerSurveyFormMutation } from '@/__generated__/answerSurveyFormMutation.graphql';
import type { getSurveyQuery } from '@/__generated__/getSurveyQuery.graphql';

import { createActionGroup, payload } from '../kit/createActionGroup';
import type { FieldChange } from '../kit/resetByKey';
import type { AnswerChange } from './AnsweredQuestion';
import type { SurveyForm } from './SurveyForm';
import type { SurveyState } from './SurveyState';

export const surveysGroup = createActionGroup('Surveys', {
  surveysReset: ['SURVEYS_RESET_STATE_BY_KEY', payload<FieldChange<SurveyState>>],
  surveysFormGetListRefreshing: ['SURVEYS_FORM_GETLIST_REFRESING'],
  surveysFormGetListRequest: ['SURVEYS_FORM_GETLIST_REQUEST', payload<getSurveyQuery['variables']>],
  surveysFormGetListSuccess: ['SURVEYS_FORM_GETLIST_SUCCESS', payload<{ data: readonly SurveyForm[] }>],
  surveysFormGetListFailure: ['SURVEYS_FORM_GETLIST_FAILURE', payload<{ data: string }>],
  surveysFormDetailRequest: ['SURVEYS_FORM_DETAIL_REQUEST', payload<{ id: number }>],
  surveysFormDetailSuccess: ['SURVEYS_FORM_DETAIL_SUCCESS', payload<{ data: SurveyForm }>],
  /** The questionnaire on the screen as it is now, which nobody waits for. */
  surveysFormDetailRenewed: ['SURVEYS_FORM_DETAIL_RENEWED', payload<{ data: SurveyForm }>],
  surveysFormDetailFailure: ['SURVEYS_FORM_DETAIL_FAILURE', payload<{ data: string }>],
  surveysFormDetailOnValueChange: ['SURVEYS_FORM_DETAIL_ON_VALUE_CHANGE', payload<AnswerChange>],
  surveysAnswersRequest: ['SURVEYS_ANSWERS_REQUEST', payload<answerSurveyFormMutation['variables']>],
  surveysAnswersSuccess: ['SURVEYS_ANSWERS_SUCCESS', payload<{ survey: number; data: boolean }>],
  /** Without a message the dialog of the ended session already says why. */
  surveysAnswersFailure: ['SURVEYS_ANSWERS_FAILURE', payload<{ survey: number; data?: string }>],
});
