import type { viewBIReportMutation } from '@/__generated__/viewBIReportMutation.graphql';

import { createActionGroup, payload } from '../kit/createActionGroup';
import { setField, type FieldChange } from '../kit/resetByKey';
import type { OutcomeRecord } from '../OutcomeRecord';

/** A report of the chain's figures, with the address and the token that open it. */
export type BiReport = NonNullable<viewBIReportMutation['response']['viewBiReport']>;

export interface ReportState {
  data: BiReport | null;
  isLoading: boolean;
  /** No report has come or failed yet. */
  initComponent: boolean;
  error: OutcomeRecord | null;
}

export const reportGroup = createActionGroup('Report', {
  reportResetStateByKey: ['REPORT_RESET_STATE_BY_KEY', payload<FieldChange<ReportState>>],
  reportViewRequest: ['REPORT_VIEW_REQUEST', payload<{ report: number }>],
  reportViewSuccess: ['REPORT_VIEW_SUCCESS', payload<{ data: BiReport | null }>],
  reportViewFailure: ['REPORT_VIEW_FAILURE', payload<{ data: string }>],
});

const initialState: ReportState = { data: null, isLoading: false, initComponent: true, error: null };

export const reportReducer = reportGroup.createSlice<ReportState>(initialState, {
  REPORT_RESET_STATE_BY_KEY: setField(initialState),
  REPORT_VIEW_REQUEST: (state) => ({ ...state, isLoading: true, error: null }),
  REPORT_VIEW_SUCCESS: (state, { data }) => ({ ...state, isLoading: false, data, initComponent: false }),
  REPORT_VIEW_FAILURE: (state, { data: message }) => ({
    ...state,
    isLoading: false,
    initComponent: false,
    error: { hasError: true, message },
  }),
});
