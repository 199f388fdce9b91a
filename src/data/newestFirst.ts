const LIMIT = 50;

/**
 * What a service lists in pages from 1, the newest first, whichever way the service sorts: where its first page
 * doesn't begin with newer ones than it ends with, all pages are asked for.
 */
export async function newestFirst<Row>(
  loadPage: (place: { page: number; limit: number }) => Promise<readonly Row[]>,
  idOf: (row: Row) => number,
): Promise<readonly Row[]> {
  const found = new Map<number, Row>();
  for (let page = 1; ; page += 1) {
    const rows = await loadPage({ page, limit: LIMIT });
    const known = found.size;
    for (const row of rows) found.set(idOf(row), row);
    const [first, last] = [rows[0], rows.at(-1)];
    const isNewestOnTop = page === 1 && first && last && idOf(first) > idOf(last);
    if (rows.length < LIMIT || isNewestOnTop || found.size === known) break;
  }
  return [...found.values()].toSorted((one, other) => idOf(other) - idOf(one));
}
