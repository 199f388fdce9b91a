import { createActionGroup, payload } from '../kit/createActionGroup';
import { mergeFields, type Changes } from '../kit/resetByKey';

/** One audit of a store's stock. */
export interface StoreAudit {
  readonly db_id: number;
  readonly code?: string | null;
  /** The audit's first and last day. */
  readonly start_time?: string | null;
  readonly end_time?: string | null;
  /** The employees who take part. */
  readonly storeAuditUsers?:
    | readonly {
        readonly user?: {
          readonly db_id?: number | null;
          readonly employee_id?: string | null;
          readonly name?: string | null;
        } | null;
      }[]
    | null;
}

/** How a product stands after a count or an approval. */
export interface AuditedProduct {
  readonly product_id?: number | null;
  readonly status?: number | null;
  readonly difference_quantity?: number | null;
  readonly lastResult?: object | null;
}

export interface ChecksumNewState {
  /** The audit that runs in the store with the number `store_id`. */
  currentInventory: (StoreAudit & { store_id: number }) | null;
  /**
   * What was counted or approved last: the audit's figures and lists take it over. It is empty where nobody can tell,
   * and null while there is no news.
   */
  changedProducts: readonly AuditedProduct[] | null;
}

export const checkSumNewGroup = createActionGroup('CheckSumNew', {
  checkSumResetStateByKey: ['CHECKSUM_RESET_STATE_BY_KEY', payload<Changes<ChecksumNewState>>],
  checkSumUpdateCurrentInventory: [
    'CHECKSUM_UPDATE_CURRENT_INVENTORY',
    payload<{ store_id: number; audit: StoreAudit | null | undefined }>,
  ],
  checkSumResetRefresh: ['CHECKSUM_RESET_REFRESH'],
  checkSumRefreshUpdate: ['CHECKSUM_REFRESH_UPDATE', payload<{ products: readonly AuditedProduct[] }>],
});

const initialState: ChecksumNewState = { currentInventory: null, changedProducts: null };

export const checksumNewReducer = checkSumNewGroup.createSlice<ChecksumNewState>(initialState, {
  CHECKSUM_RESET_STATE_BY_KEY: mergeFields(initialState),
  CHECKSUM_UPDATE_CURRENT_INVENTORY: (state, { store_id, audit }) => ({
    ...state,
    currentInventory: audit ? { ...audit, store_id } : null,
  }),
  CHECKSUM_RESET_REFRESH: (state) => ({ ...state, changedProducts: null }),
  CHECKSUM_REFRESH_UPDATE: (state, { products }) => ({ ...state, changedProducts: products }),
});
