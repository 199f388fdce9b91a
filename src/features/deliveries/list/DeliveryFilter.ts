import type { Days } from '@/components/filters/DateRange';
import type { DeliveryStatus, DeliveryType } from '@/config/deliveryStatus';
import { deliveryStatuses } from '@/config/deliveryStatus';

/** Which orders are listed. */
export interface DeliveryFilter {
  /** The days on which they were created. */
  days: Days;
  types: readonly DeliveryType[];
  statuses: readonly DeliveryStatus[];
  /** A store's code. */
  store: string | null;
}

export const wholeFilter: DeliveryFilter = {
  days: { from: null, to: null },
  types: ['CS', 'TF'],
  statuses: deliveryStatuses.map(({ value }) => value),
  store: null,
};

/** Whether a filter leaves out any order. */
export const isNarrowed = ({ days, types, statuses, store }: DeliveryFilter) =>
  Boolean(days.from || days.to || store) ||
  types.length < wholeFilter.types.length ||
  statuses.length < wholeFilter.statuses.length;
