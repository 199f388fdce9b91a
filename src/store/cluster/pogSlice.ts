/*
 * Keeps the tracked racks, loaded page by page, and how the loading stands. A request raises
 * isLoading, and its success or error lowers it again. The fields isRefreshing, outOfStock and
 * page change only through pogResetStateByKey, which sets one field or, with the key "state",
 * brings back the initial state.
 */
import { createActionGroup, payload } from '../kit/createActionGroup';
import { setField, type FieldChange } from '../kit/resetByKey';
import type { OutcomeRecord } from '../OutcomeRecord';

export interface TrackedRack {
  id: number | string;
  rack_code?: string | null;
}

interface Page {
  page: number;
  limit: number;
}

export interface PogState {
  trackingList: readonly TrackedRack[];
  isLoading: boolean;
  isRefreshing: boolean;
  error: OutcomeRecord | null;
  outOfStock: boolean;
  page: number;
}

export const pogGroup = createActionGroup('POG_NEW', {
  pogResetStateByKey: ['POG_RESET_STATE_BY_KEY', payload<FieldChange<PogState>>],
  pogGetTrackingList: ['POG_GET_TRACKING_LIST', payload<Page>],
  pogGetTrackingListSuccess: [
    'POG_GET_TRACKING_LIST_SUCCESS',
    payload<{ data: readonly TrackedRack[] } & Partial<Page>>,
  ],
  pogGetTrackingListError: ['POG_GET_TRACKING_LIST_ERROR', payload<{ data: string }>],
});

const initialState: PogState = {
  trackingList: [],
  isLoading: false,
  isRefreshing: false,
  error: null,
  outOfStock: false,
  page: 1,
};

export const pogReducer = pogGroup.createSlice<PogState>(initialState, {
  POG_RESET_STATE_BY_KEY: setField(initialState),
  POG_GET_TRACKING_LIST: (state) => ({ ...state, isLoading: true, error: null }),
  // Page 1 replaces the list; any other page, or an answer without a page, is appended as it
  // comes, with no check for duplicates.
  POG_GET_TRACKING_LIST_SUCCESS: (state, { data, page }) => ({
    ...state,
    isLoading: false,
    trackingList: page === 1 ? data : [...state.trackingList, ...data],
    error: { hasError: false },
  }),
  POG_GET_TRACKING_LIST_ERROR: (state, { data: message }) => ({
    ...state,
    isLoading: false,
    error: { hasError: true, message },
  }),
});
