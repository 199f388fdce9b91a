import type { Dayjs } from 'dayjs';

/** A planned time as the service keeps it: a minute later, so that "now" is not over when it arrives. */
export const promiseTime = (plannedAt: Dayjs) => plannedAt.add(1, 'minute').format('YYYY-MM-DD HH:mm:ss');
