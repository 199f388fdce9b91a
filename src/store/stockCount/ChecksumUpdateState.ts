import type { OutcomeRecord } from '../OutcomeRecord';
import type { CountLine } from './CountLine';

export interface ChecksumUpdateState {
  /** No line has been asked for yet. */
  initComponent: boolean;
  isLoading: boolean;
  /** The line that is being counted, with the quantities entered so far. */
  data: CountLine | null;
  error: OutcomeRecord | null;
}
