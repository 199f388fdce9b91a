import { givenRows } from '@/store/lists/givenRows';

const LIMIT = 50;
const AT_ONCE = 8;

export interface Place {
  page: number;
  limit: number;
}

const isFalling = (ids: readonly number[]) => ids.every((id, index) => index === 0 || id <= ids[index - 1]!);
const isRising = (ids: readonly number[]) => isFalling(ids.toReversed());

/**
 * What a service lists in pages from 1: the newest, with the newest on top, whichever way the service sorts, and
 * however many there are. With `after`, all that are newer than this one are among them.
 */
export async function newestFirst<Row>(
  loadPage: (place: Place) => Promise<readonly Row[]>,
  idOf: (row: Row) => number,
  after = Infinity,
): Promise<readonly Row[]> {
  const found = new Map<number, Row>();
  async function ask(page: number) {
    const rows = givenRows(await loadPage({ page, limit: LIMIT }));
    const ids = rows.map(idOf);
    // After the end, some services repeat their last page.
    const isOver = ids.every((id) => found.has(id));
    for (const row of rows) found.set(idOf(row), row);
    return { ids, isOver };
  }

  const first = await ask(1);
  if (first.ids.length > 1) {
    if (isFalling(first.ids)) await askOn(ask, first, after);
    else if (isRising(first.ids)) await askFromEnd(ask, after);
    else await askAll(ask);
  }
  return [...found.values()].sort((one, other) => idOf(other) - idOf(one));
}

interface Page {
  ids: readonly number[];
  isOver: boolean;
}

type Ask = (page: number) => Promise<Page>;

async function askOn(ask: Ask, first: Page, after: number) {
  let last = first;
  for (let page = 2; !last.isOver && last.ids.at(-1)! > after; page += 1) last = await ask(page);
}

/** Finds the end of a list by doubling, then by halving, and goes back from there: its last page may hold little. */
async function askFromEnd(ask: Ask, after: number) {
  let [full, empty] = [1, 2];
  while (!(await ask(empty)).isOver) [full, empty] = [empty, empty * 2];
  while (empty - full > 1) {
    const middle = Math.floor((full + empty) / 2);
    if ((await ask(middle)).isOver) empty = middle;
    else full = middle;
  }
  for (let page = full - 1; page > 1; page -= 1) if ((await ask(page)).ids[0]! <= after) return;
}

async function askAll(ask: Ask) {
  // Most lists end with their first page.
  if ((await ask(2)).isOver) return;
  for (let page = 3; ; page += AT_ONCE) {
    const pages = await Promise.all(Array.from({ length: AT_ONCE }, (_, index) => ask(page + index)));
    if (pages.some(({ isOver }) => isOver)) return;
  }
}
