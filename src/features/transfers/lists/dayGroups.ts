import dayjs from 'dayjs';

import type { TransferOrder } from '../TransferOrder';

export interface DayGroup {
  /** "DD-MM-YYYY" */
  day: string;
  orders: readonly TransferOrder[];
}

const dayOf = (time: dayjs.ConfigType) => dayjs(time).format('DD-MM-YYYY');

/** The last so many days, today first, each with the orders that were written on it. */
export const dayGroups = (orders: readonly TransferOrder[], days: number): DayGroup[] =>
  Array.from({ length: days }, (_, ago) => dayOf(dayjs().subtract(ago, 'day'))).map((day) => ({
    day,
    orders: orders.filter(({ created_at }) => created_at && dayOf(created_at) === day),
  }));
