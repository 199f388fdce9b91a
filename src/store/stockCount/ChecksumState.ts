import type { OutcomeRecord } from '../OutcomeRecord';
import type { StoreRecord } from '../user/Employee';
import type { SavedCountLine } from './CountLine';

export interface ChecksumState {
  initComponent: boolean;
  showModal: boolean;
  currentStore: StoreRecord | null;
  /** The count period that runs in the employee's store. */
  currentInventory: { db_id: number } | null;
  /** How the last count was saved. */
  error: OutcomeRecord | null;
  isLoading: boolean;
  /** The count line that was saved last. */
  updateStoreCheckInventoryItem: SavedCountLine | null;
}
