import { useNews, type News } from '@/data/once/newsOf';

import type { PagedSource } from './usePagedList';

/** Of a changed record, what a row shows too. */
const sharedWith = <Row extends object>(row: Row, changed: object) =>
  Object.fromEntries(Object.entries(changed).filter(([field]) => field in row)) as Partial<Row>;

/**
 * Keeps a list true while other screens and dialogs change its records: a row takes over what has changed in it. Where
 * nobody can tell what has changed, or there is a new record, the list loads again.
 */
export function useListNews<Row extends object, Changed extends object>(
  news: News<Changed>,
  list: Pick<PagedSource<Row>, 'keyOf' | 'setRows' | 'renew'>,
) {
  useNews(news, (changed) => {
    if (!changed) return list.renew();
    const key = list.keyOf(changed as unknown as Row);
    // Also where no row has this key yet: an answer that is on its way may be older than the change.
    list.setRows((rows) =>
      rows.map((row) => (list.keyOf(row) === key ? { ...row, ...sharedWith(row, changed) } : row)),
    );
  });
}
