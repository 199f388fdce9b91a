import type { TransferOrder } from '../TransferOrder';

/** What a tab of transfer orders is told. */
export interface TransferTab {
  /** Asks the service for them. */
  load: () => Promise<readonly TransferOrder[]>;
  /** What they depend on, besides the day. */
  of: string | number;
  placeOf: (order: TransferOrder) => string | null | undefined;
  onOpen: (order: TransferOrder) => void;
}
