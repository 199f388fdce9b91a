import { mergeFields } from '../kit/resetByKey';
import { checkSumGroup } from './checkSumGroup';
import type { ChecksumUpdateState } from './ChecksumUpdateState';

const initialState: ChecksumUpdateState = {
  initComponent: true,
  isLoading: false,
  data: null,
  error: null,
};

export const checksumUpdateReducer = checkSumGroup.createSlice<ChecksumUpdateState>(initialState, {
  CHECKSUM_GET_STOCK_REQUEST: (state) => ({ ...state, initComponent: false, isLoading: true, error: null }),
  CHECKSUM_UPDATE_STOCK_SET_PROPS: mergeFields(initialState),
  // The count lists open no line while one is open: one that arrives after its screen closed would block them.
  CHECKSUM_GET_STOCK_SUCCESS: (state, { data = null }) =>
    state.isLoading ? { ...state, isLoading: false, data } : state,
  CHECKSUM_GET_STOCK_FAILURE: (state, { data: message }) =>
    state.isLoading ? { ...state, isLoading: false, error: { hasError: true, message } } : state,
});
