import type { CheckInQuery } from '@/__generated__/CheckInQuery.graphql';
import { useListNews } from '@/components/lists/useListNews';
import type { PagedSource } from '@/components/lists/usePagedList';
import { newsOf, useNews } from '@/data/once/newsOf';
import type { RowOf } from '@/store/kit/RowOf';

import type { DetailedShift } from './ShiftDetailCard';

/** Nothing of it is known where no shift is planned. */
export type CurrentShiftRecord = Partial<RowOf<CheckInQuery, 'storeUserWorkingShift'>>;

/** Of requests for a confirmation, and of confirmations. */
export const shiftNews = newsOf<DetailedShift>();

/** Of starts and ends. The service doesn't say there which of the listed shifts is the current one. */
export const currentShiftNews = newsOf<CurrentShiftRecord>();

/** Keeps a list of shifts true, whichever screen changes one of them. */
export function useShiftNews<Shift extends object>(
  list: Pick<PagedSource<Shift>, 'keyOf' | 'setRows' | 'renew'>,
) {
  useListNews(shiftNews, list);
  useNews(currentShiftNews, list.renew);
}

/** The same for what draws or counts the shifts of many days, and so has to be asked for again. */
export function useAnyShiftNews(reload: () => void) {
  useNews(shiftNews, reload);
  useNews(currentShiftNews, reload);
}
