import dayjs from 'dayjs';

import type { QaqcRunState } from './QaqcRunState';

/** A day as the checklists write it. */
export const CHECK_DATE_FORMAT = 'DD-MM-YYYY';

export const today = () => dayjs().format(CHECK_DATE_FORMAT);

/** Whether an interrupted check can go on: a draft is for the store and the day that it was made at. */
export const hasDraft = (run: QaqcRunState, store_id: number | null | undefined): boolean =>
  run.dataCache.length + run.racksCache.length > 0 &&
  run.cacheStore === store_id &&
  run.checkDate === today();
