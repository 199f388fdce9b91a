import type { StoreCheckDetail$data } from '@/__generated__/StoreCheckDetail.graphql';
import type { StoreCheckRow$data } from '@/__generated__/StoreCheckRow.graphql';

import { createActionGroup, payload } from '../kit/createActionGroup';
import { setField, type FieldChange } from '../kit/resetByKey';
import { createListSlice, emptyList, type ListSliceState } from '../lists/createListSlice';
import type { OutcomeRecord } from '../OutcomeRecord';
import type { StoreRecord } from '../user/Employee';

export type StoreCheckRow = Omit<StoreCheckRow$data, ' $fragmentType'>;
export type StoreCheckDetail = Omit<StoreCheckDetail$data, ' $fragmentType'>;

interface StoreFilter {
  storeSelected?: StoreRecord[];
  store_id?: number[];
}

export interface CheckHistoryState extends ListSliceState<StoreCheckRow>, StoreFilter {}

/** The finished check that is open. */
export interface CheckDetailState {
  isLoading: boolean;
  /** Null where the service has no such check. */
  data?: StoreCheckDetail | null;
  error: OutcomeRecord | null;
}

export const checkHistoryGroup = createActionGroup('QAQC', {
  qaqcGetHistoryRequest: [
    'QAQC_GET_HISTORY_REQUEST',
    payload<{ page: number; limit: number; end_time_not_null: 1; store_id?: readonly number[] }>,
  ],
  qaqcGetHistorySuccess: ['QAQC_GET_HISTORY_SUCCESS', payload<{ data: readonly StoreCheckRow[] }>],
  qaqcGetHistoryFailure: ['QAQC_GET_HISTORY_FAILURE', payload<{ data: string }>],
  qaqcGetHistoryRefreshing: ['QAQC_GET_HISTORY_REFRESHING'],
  qaqcGetHistoryonFilter: ['QAQC_GET_HISTORY_ON_FILTER', payload<Required<StoreFilter>>],
  qaqcGetHistoryResetStateByKey: [
    'QAQC_GET_HISTORY_RESET_STATE_BY_KEY',
    payload<FieldChange<CheckHistoryState>>,
  ],
  qaqcGetHistoryDetailRequest: ['QAQC_GET_HISTORY_DETAIL_REQUEST', payload<{ id: number }>],
  qaqcGetHistoryDetailSuccess: [
    'QAQC_GET_HISTORY_DETAIL_SUCCESS',
    payload<{ data: StoreCheckDetail | null }>,
  ],
  qaqcGetHistoryDetailFailure: ['QAQC_GET_HISTORY_DETAIL_FAILURE', payload<{ data: string }>],
  qaqcHistoryDetailResetStateByKey: [
    'QAQC_HISTORY_DETAIL_RESET_STATE_BY_KEY',
    payload<FieldChange<CheckDetailState>>,
  ],
});

const noHistory: CheckHistoryState = { ...emptyList };
const list = createListSlice(noHistory);

export const checkHistoryReducer = checkHistoryGroup.createSlice<CheckHistoryState>(noHistory, {
  QAQC_GET_HISTORY_RESET_STATE_BY_KEY: list.reset,
  QAQC_GET_HISTORY_REQUEST: (state) => ({ ...list.request(state), initList: false }),
  QAQC_GET_HISTORY_SUCCESS: list.success,
  QAQC_GET_HISTORY_FAILURE: list.failure,
  QAQC_GET_HISTORY_REFRESHING: list.restart,
  QAQC_GET_HISTORY_ON_FILTER: list.filter,
});

const noDetail: CheckDetailState = { isLoading: false, error: null };

const withRacks = (check: StoreCheckDetail): StoreCheckDetail => ({
  ...check,
  storeQualityControlCheckRacks: check.storeQualityControlCheckRacks?.map((rack) => ({
    ...rack,
    type: 'rack',
  })),
});

// What arrives after its screen has closed would be the first thing that the next check shows.
export const checkDetailReducer = checkHistoryGroup.createSlice<CheckDetailState>(noDetail, {
  QAQC_HISTORY_DETAIL_RESET_STATE_BY_KEY: setField(noDetail),
  QAQC_GET_HISTORY_DETAIL_REQUEST: (state) => ({ ...state, isLoading: true, error: null }),
  QAQC_GET_HISTORY_DETAIL_SUCCESS: (state, { data }) =>
    state.isLoading ? { ...state, isLoading: false, data: data && withRacks(data) } : state,
  QAQC_GET_HISTORY_DETAIL_FAILURE: (state, { data: message }) =>
    state.isLoading ? { ...state, isLoading: false, error: { hasError: true, message } } : state,
});
