import type { OutcomeRecord } from '../OutcomeRecord';
import { isBegun, unanswered, withAnswer, type AnsweredQuestion } from './AnsweredQuestion';
import type { SurveyForm } from './SurveyForm';
import { surveysGroup } from './surveysGroup';

interface BegunSurvey {
  data: SurveyForm;
  surveyQuestions: readonly AnsweredQuestion[];
}

export interface SurveyDetailState {
  error: OutcomeRecord | null;
  isLoading: boolean;
  /** No questionnaire has been asked for yet. */
  initComponent: boolean;
  data: SurveyForm | null;
  surveyQuestions: readonly AnsweredQuestion[];
  isSubmiting: boolean;
  /** How sending the answers to the questionnaire with this `db_id` ended. Only its own form reacts. */
  errorSubmiting: (OutcomeRecord & { db_id: number }) | null;
  /** What was answered of others, and not sent yet. */
  otherSurveys: readonly BegunSurvey[];
}

const initialState: SurveyDetailState = {
  error: null,
  isLoading: false,
  initComponent: true,
  data: null,
  surveyQuestions: [],
  isSubmiting: false,
  errorSubmiting: null,
  otherSurveys: [],
};

const isSent = ({ errorSubmiting }: SurveyDetailState) => errorSubmiting?.hasError === false;

/** The questionnaires that were begun and not sent yet. */
export function begunSurveys(state: SurveyDetailState): readonly BegunSurvey[] {
  const { data, surveyQuestions, otherSurveys } = state;
  const latest = data && !isSent(state) ? [{ data, surveyQuestions }] : [];
  return [...latest, ...otherSurveys].filter((survey) => survey.surveyQuestions.some(isBegun));
}

/** What was said goes on with each question that is still the same. */
function goOn(now: SurveyForm, last: BegunSurvey | undefined) {
  const said = new Map(
    last?.data.surveyQuestions?.map((question, index) => [
      JSON.stringify(question),
      last.surveyQuestions[index],
    ]),
  );
  return unanswered(now).map(
    (question, index) => said.get(JSON.stringify(now.surveyQuestions?.[index])) ?? question,
  );
}

function withSurvey(state: SurveyDetailState, now: SurveyForm): SurveyDetailState {
  const begun = begunSurveys(state);
  const own = begun.find(({ data }) => data.db_id === now.db_id);
  return {
    ...state,
    data: now,
    surveyQuestions: goOn(now, now.answered ? undefined : own),
    otherSurveys: begun.filter((survey) => survey !== own),
  };
}

export const surveyDetailReducer = surveysGroup.createSlice<SurveyDetailState>(initialState, {
  SURVEYS_FORM_DETAIL_REQUEST: (state) => ({
    ...state,
    ...(isSent(state) && { data: null, surveyQuestions: [] }),
    initComponent: false,
    isLoading: true,
    error: null,
    // Answers whose sending a sign-out cut short must not lock the next questionnaire.
    isSubmiting: false,
    errorSubmiting: null,
  }),
  SURVEYS_FORM_DETAIL_SUCCESS: (state, { data }) => ({ ...withSurvey(state, data), isLoading: false }),
  SURVEYS_FORM_DETAIL_RENEWED: (state, { data }) =>
    state.isLoading || state.data?.db_id !== data.db_id ? state : withSurvey(state, data),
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
  SURVEYS_ANSWERS_SUCCESS: (state, { survey: db_id }) => ({
    ...state,
    isSubmiting: false,
    errorSubmiting: { db_id, hasError: false },
  }),
  SURVEYS_ANSWERS_FAILURE: (state, { survey: db_id, data: message }) => ({
    ...state,
    isSubmiting: false,
    errorSubmiting: message === undefined ? null : { db_id, hasError: true, message },
  }),
});
