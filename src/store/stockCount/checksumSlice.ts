import { UNKNOWN_ERROR } from '@/config/UNKNOWN_ERROR';

import { mergeFields } from '../kit/resetByKey';
import { checkSumGroup } from './checkSumGroup';
import type { ChecksumState } from './ChecksumState';

const initialState: ChecksumState = {
  initComponent: true,
  showModal: false,
  currentStore: null,
  currentInventory: null,
  error: null,
  isLoading: false,
  updateStoreCheckInventoryItem: null,
};

export const checksumReducer = checkSumGroup.createSlice<ChecksumState>(initialState, {
  CHECKSUM_RESET_STATE_BY_KEY_OLD: mergeFields(initialState),
  CHECKSUM_UPDATE_STOCK_REQUEST: (state) => ({ ...state, isLoading: true, initComponent: false }),
  CHECKSUM_UPDATE_STOCK_SUCCESS: (state, line) => ({
    ...state,
    isLoading: false,
    updateStoreCheckInventoryItem: line,
    error: { hasError: false },
  }),
  CHECKSUM_UPDATE_STOCK_FAILURE: (state, { data = UNKNOWN_ERROR }: { data?: string }) => ({
    ...state,
    isLoading: false,
    error: { hasError: true, message: data },
  }),
});
