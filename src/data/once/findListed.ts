import { givenRows } from '@/store/lists/givenRows';

import type { Place } from './newestFirst';

const LIMIT = 100;

/**
 * Finds records where a service only lists them, in pages from 1: however many there are, in whatever order, and however
 * few it sends at once.
 */
export async function findListed<Row, Id extends number | string = number>(
  loadPage: (place: Place) => Promise<readonly Row[]>,
  idOf: (row: Row) => Id,
  ids: readonly Id[],
): Promise<readonly Row[]> {
  const found = new Map<Id, Row>();
  let first: Id | undefined;
  for (let page = 1; ; page += 1) {
    const rows = givenRows(await loadPage({ page, limit: LIMIT }));
    for (const row of rows) if (ids.includes(idOf(row))) found.set(idOf(row), row);
    // After the end, some services repeat their last page.
    if (found.size === ids.length || !rows[0] || idOf(rows[0]) === first) return [...found.values()];
    first = idOf(rows[0]);
  }
}
