import type { Place } from './newestFirst';

const LIMIT = 256;

/**
 * Finds one record where a service only lists them, in pages from 1: however many there are, in whatever order, and
 * however few it sends at once.
 */
export async function findListed<Row>(
  loadPage: (place: Place) => Promise<readonly Row[]>,
  idOf: (row: Row) => number,
  id: number,
): Promise<Row | undefined> {
  let first: number | undefined;
  for (let page = 1; ; page += 1) {
    const rows = await loadPage({ page, limit: LIMIT });
    const found = rows.find((row) => idOf(row) === id);
    // After the end, some services repeat their last page.
    if (found || !rows[0] || idOf(rows[0]) === first) return found;
    first = idOf(rows[0]);
  }
}
