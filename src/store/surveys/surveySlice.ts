import { setField } from '../kit/resetByKey';
import { surveysGroup } from './surveysGroup';
import type { SurveyState } from './SurveyState';

const initialState: SurveyState = {
  error: null,
  isLoading: false,
  isRefreshing: false,
  initComponent: true,
  data: [],
};

export const surveyReducer = surveysGroup.createSlice<SurveyState>(initialState, {
  SURVEYS_RESET_STATE_BY_KEY: setField(initialState),
  SURVEYS_FORM_GETLIST_REFRESING: (state) => ({ ...state, isRefreshing: true, data: [] }),
  SURVEYS_FORM_GETLIST_REQUEST: (state) => ({ ...state, initComponent: false, isLoading: true, error: null }),
  SURVEYS_FORM_GETLIST_SUCCESS: (state, { data }) => ({
    ...state,
    isRefreshing: false,
    isLoading: false,
    data,
  }),
  SURVEYS_FORM_GETLIST_FAILURE: (state, { data: message }) => ({
    ...state,
    isRefreshing: false,
    isLoading: false,
    error: { hasError: true, message },
  }),
});
