import type { Dayjs, OpUnitType } from 'dayjs';

export interface Bounds {
  /** The first that can be chosen. */
  minDate?: Dayjs;
  /** The last that can be chosen. */
  maxDate?: Dayjs;
}

export const isOutside = (time: Dayjs, { minDate, maxDate }: Bounds, unit: OpUnitType) =>
  Boolean((minDate && time.isBefore(minDate, unit)) || (maxDate && time.isAfter(maxDate, unit)));

/** The time itself, or the bound that it lies beyond. */
export function within(time: Dayjs, { minDate, maxDate }: Bounds, unit: OpUnitType) {
  if (minDate && time.isBefore(minDate, unit)) return minDate;
  return maxDate && time.isAfter(maxDate, unit) ? maxDate : time;
}
