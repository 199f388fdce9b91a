import dayjs from 'dayjs';

import type { CheckDraft, QaqcRunState } from './QaqcRunState';

/** A day as the checklists write it. */
const CHECK_DATE_FORMAT = 'DD-MM-YYYY';

export const today = () => dayjs().format(CHECK_DATE_FORMAT);

/** How long after midnight an evening's check may still go on. */
const NIGHT_HOURS = 4;

/**
 * Nobody goes on with the check of an earlier day, unless it is still the same night. What was finished waits until
 * the service has it.
 */
export const isOfUse = ({ checkDate, isFinished }: Pick<CheckDraft, 'checkDate' | 'isFinished'>) =>
  isFinished ||
  checkDate === today() ||
  checkDate === dayjs().subtract(NIGHT_HOURS, 'hour').format(CHECK_DATE_FORMAT);

const draftIn = ({
  dataCache,
  racksCache,
  description,
  checkDate,
  cacheStore,
  storeCode,
  cacheCheck,
  isFinished,
  isTaken,
  sent,
}: CheckDraft): CheckDraft => ({
  dataCache,
  racksCache,
  description,
  checkDate,
  cacheStore,
  storeCode,
  cacheCheck,
  isFinished,
  isTaken,
  sent,
});

/** The interrupted checks that can go on: one a store. */
export const draftsOf = (run: QaqcRunState): readonly CheckDraft[] =>
  [run, ...run.otherDrafts]
    .filter((draft) => draft.dataCache.length + draft.racksCache.length > 0 && isOfUse(draft))
    .map(draftIn);

export const draftFor = (run: QaqcRunState, store_id: number | null | undefined) =>
  draftsOf(run).find(({ cacheStore }) => cacheStore === store_id);
