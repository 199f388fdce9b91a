import { useRoute } from '@/navigation/useRoute';

import type { CountPeriod } from '../CountPeriod';
import { SkuFilter } from '../shared/SkuFilter';
import { countStatuses, type CountFilter } from './CountFilter';

export interface SkuFilterParams {
  /** What is in force. */
  filter: CountFilter;
  period: Pick<CountPeriod, 'start_time' | 'end_time' | 'storeCheckInventoryUsers'>;
  /** Gets the choice. The list is on top again by then. */
  callBack: (filter: CountFilter) => void;
}

/** Narrows the products of a count period. */
export function SkuFilterScreen() {
  const { filter, period, callBack } = useRoute<'SkuFilterScreen'>().params;
  return (
    <SkuFilter
      value={filter}
      statuses={countStatuses}
      period={period}
      employees={period.storeCheckInventoryUsers?.flatMap(({ user }) => user ?? []) ?? []}
      onApply={callBack}
    />
  );
}
