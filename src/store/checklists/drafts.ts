import dayjs from 'dayjs';

import type { CheckDraft, QaqcRunState } from './QaqcRunState';

/** A day as the checklists write it. */
export const CHECK_DATE_FORMAT = 'DD-MM-YYYY';

export const today = () => dayjs().format(CHECK_DATE_FORMAT);

const draftIn = ({
  dataCache,
  racksCache,
  description,
  checkDate,
  cacheStore,
  cacheCheck,
  isSent,
}: CheckDraft): CheckDraft => ({
  dataCache,
  racksCache,
  description,
  checkDate,
  cacheStore,
  cacheCheck,
  isSent,
});

/** The interrupted checks that can go on: one a store, and only on the day that they were made. */
export const draftsOf = (run: QaqcRunState): readonly CheckDraft[] =>
  [run, ...run.otherDrafts]
    .filter(
      ({ dataCache, racksCache, checkDate }) =>
        dataCache.length + racksCache.length > 0 && checkDate === today(),
    )
    .map(draftIn);

export const draftFor = (run: QaqcRunState, store_id: number | null | undefined) =>
  draftsOf(run).find(({ cacheStore }) => cacheStore === store_id);
