import { createActionGroup, payload } from '../kit/createActionGroup';
import { mergeFields, type Changes } from '../kit/resetByKey';

/** One audit of a store's stock. */
export interface StoreAudit {
  db_id: number;
  code?: string | null;
  /** The audit's first and last day. */
  start_time?: string | null;
  end_time?: string | null;
  /** The employees who take part. */
  storeAuditUsers?:
    | readonly {
        user?: { db_id?: number | null; employee_id?: string | null; name?: string | null } | null;
      }[]
    | null;
}

export interface ChecksumNewState {
  currentInventory: StoreAudit | null;
  /** A count was saved; the audit's home then loads its figures again. */
  isRefreshUpdate: boolean;
}

export const checkSumNewGroup = createActionGroup('CheckSumNew', {
  checkSumResetStateByKey: ['CHECKSUM_RESET_STATE_BY_KEY', payload<Changes<ChecksumNewState>>],
  checkSumUpdateCurrentInventory: ['CHECKSUM_UPDATE_CURRENT_INVENTORY', payload<StoreAudit>],
  checkSumResetRefresh: ['CHECKSUM_RESET_REFRESH'],
  checkSumRefreshUpdate: ['CHECKSUM_REFRESH_UPDATE'],
});

const initialState: ChecksumNewState = { currentInventory: null, isRefreshUpdate: false };

export const checksumNewReducer = checkSumNewGroup.createSlice<ChecksumNewState>(initialState, {
  CHECKSUM_RESET_STATE_BY_KEY: mergeFields(initialState),
  CHECKSUM_UPDATE_CURRENT_INVENTORY: (state, audit) => ({ ...state, currentInventory: audit }),
  CHECKSUM_RESET_REFRESH: (state) => ({ ...state, isRefreshUpdate: false }),
  CHECKSUM_REFRESH_UPDATE: (state) => ({ ...state, isRefreshUpdate: true }),
});
