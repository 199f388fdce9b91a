import type { StoreCheckDetail$data } from '@/__generated__/StoreCheckDetail.graphql';
import type { StoreCheckRow$data } from '@/__generated__/StoreCheckRow.graphql';

import { createActionGroup, payload } from '../kit/createActionGroup';
import type { FieldChange } from '../kit/resetByKey';
import { createListSlice, emptyList, type ListSliceState } from '../lists/createListSlice';
import type { StoreRecord } from '../user/Employee';

export type StoreCheckRow = Omit<StoreCheckRow$data, ' $fragmentType'>;
export type StoreCheckDetail = Omit<StoreCheckDetail$data, ' $fragmentType'>;

interface StoreFilter {
  storeSelected?: StoreRecord[];
  store_id?: number[];
}

export interface CheckHistoryState extends ListSliceState<StoreCheckRow>, StoreFilter {}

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
