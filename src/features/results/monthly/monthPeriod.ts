import type { Dayjs } from 'dayjs';

/** The first and the last day of a month, as the BI system wants them. */
export const monthPeriod = (month: Dayjs) => ({
  FromDate: month.startOf('month').format('YYYY-MM-DD'),
  ToDate: month.endOf('month').format('YYYY-MM-DD'),
});
