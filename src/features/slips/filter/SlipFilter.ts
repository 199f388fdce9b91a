import type { SlipStatus } from '@/config/slipStatus';

import type { Driver } from '../drivers/useDriverSearch';

/** Which slips are listed. */
export interface SlipFilter {
  statusSelected: SlipStatus | null;
  /** The days on which they were written, "YYYY-MM-DD"; either end may stay open. */
  start_date: string | null;
  end_date: string | null;
  driver: Driver | null;
}

export const slipSearchOf = (filter: SlipFilter | null) => ({
  status: filter?.statusSelected?.value ?? null,
  created_at_greater_than_equal: filter?.start_date ?? null,
  created_at_less_than_equal: filter?.end_date ?? null,
  shipper_id: filter?.driver?.db_id ?? null,
});
