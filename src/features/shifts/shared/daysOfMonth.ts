import type { Dayjs } from 'dayjs';

/** A day as the services write it. */
export const dayText = (day: Dayjs) => day.format('YYYY-MM-DD');

/** The first and the last day of a month. */
export const daysOfMonth = (month: Dayjs): [first: string, last: string] => [
  dayText(month.startOf('month')),
  dayText(month.endOf('month')),
];
