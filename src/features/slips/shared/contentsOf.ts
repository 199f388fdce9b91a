import { isSame } from '@/data/once/isSame';

import { partsOf, type ImportSlip, type Slip } from './slipQueries';

/** Who drives, and what goes to which store, as the service takes it. */
export const contentsOf = (slip: Slip) => ({
  shipper_id: slip.shipper?.db_id ?? null,
  details: partsOf(slip).map((part) => ({
    store_id: part.store?.db_id ?? 0,
    quantity: part.quantity ?? 0,
    large_plastic_quantity: part.large_plastic_quantity ?? 0,
    small_plastic_quantity: part.small_plastic_quantity ?? 0,
  })),
});

/** A slip that comes to a store has counts of its own, in place of its parts'. */
export const countsOf = ({
  quantity,
  large_plastic_quantity,
  small_plastic_quantity,
}: Partial<ImportSlip>) => ({
  quantity,
  large_plastic_quantity,
  small_plastic_quantity,
});

export type SlipContents = ReturnType<typeof contentsOf>;

export const holds = (slip: Slip, contents: SlipContents) => isSame(contentsOf(slip), contents);
