import type { OutcomeRecord } from '../OutcomeRecord';
import { unanswered, withAnswer, type AnsweredQuestion } from './AnsweredQuestion';
import type { SurveyForm } from './SurveyForm';
import { surveysGroup } from './surveysGroup';

export interface SurveyDetailState {
  error: OutcomeRecord | null;
  isLoading: boolean;
  /** No questionnaire has been asked for yet. */
  initComponent: boolean;
  data: SurveyForm | null;
  surveyQuestions: readonly AnsweredQuestion[];
  isSubmiting: boolean;
  /** How the answers were sent last. */
  errorSubmiting: OutcomeRecord | null;
}

const initialState: SurveyDetailState = {
  error: null,
  isLoading: false,
  initComponent: true,
  data: null,
  surveyQuestions: [],
  isSubmiting: false,
  errorSubmiting: null,
};

export const surveyDetailReducer = surveysGroup.createSlice<SurveyDetailState>(initialState, {
  SURVEYS_FORM_DETAIL_REQUEST: (state) => ({
    ...state,
    initComponent: false,
    isLoading: true,
    error: null,
    // Answers whose sending a sign-out cut short must not lock the next questionnaire.
    isSubmiting: false,
  }),
  SURVEYS_FORM_DETAIL_SUCCESS: (state, { data }) => ({
    ...state,
    isLoading: false,
    data,
    surveyQuestions: unanswered(data),
  }),
  SURVEYS_FORM_DETAIL_FAILURE: (state, { data: message }) => ({
    ...state,
    isLoading: false,
    error: { hasError: true, message },
  }),
  SURVEYS_FORM_DETAIL_ON_VALUE_CHANGE: (state, change) => ({
    ...state,
    surveyQuestions: state.surveyQuestions.map((question) =>
      question.db_id === change.question_id ? withAnswer(question, change) : question,
    ),
  }),
  SURVEYS_ANSWERS_REQUEST: (state) => ({ ...state, isSubmiting: true, errorSubmiting: null }),
  SURVEYS_ANSWERS_SUCCESS: (state) => ({
    ...state,
    isSubmiting: false,
    errorSubmiting: { hasError: false },
  }),
  SURVEYS_ANSWERS_FAILURE: (state, { data: message }) => ({
    ...state,
    isSubmiting: false,
    errorSubmiting: message === undefined ? null : { hasError: true, message },
  }),
});
