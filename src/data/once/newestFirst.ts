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
  /** Gives the ids of a page, and none once the list has ended; some services then repeat their last page. */
  async function ask(page: number) {
    const rows = await loadPage({ page, limit: LIMIT });
    const isNew = page === 1 || rows.some((row) => !found.has(idOf(row)));
    if (isNew) for (const row of rows) found.set(idOf(row), row);
    return isNew ? rows.map(idOf) : [];
  }

  const first = await ask(1);
  if (first.length > 1 && isFalling(first)) {
    for (let [page, ids] = [2, first]; ids.length > 0 && ids.at(-1)! > after; page += 1)
      ids = await ask(page);
  } else if (first.length > 1 && isRising(first)) {
    await askLast(ask);
  } else if (first.length > 1) {
    await askAll(ask);
  }
  return [...found.values()].toSorted((one, other) => idOf(other) - idOf(one));
}

type Ask = (page: number) => Promise<readonly number[]>;

/** Finds the end of a list by doubling, then by halving, and asks for its last two pages. */
async function askLast(ask: Ask) {
  let [full, empty] = [1, 2];
  while ((await ask(empty)).length > 0) [full, empty] = [empty, empty * 2];
  while (empty - full > 1) {
    const middle = Math.floor((full + empty) / 2);
    if ((await ask(middle)).length > 0) full = middle;
    else empty = middle;
  }
  if (full > 2) await ask(full - 1);
}

async function askAll(ask: Ask) {
  for (let page = 2; ; page += AT_ONCE) {
    const pages = await Promise.all(Array.from({ length: AT_ONCE }, (_, index) => ask(page + index)));
    if (pages.some((ids) => ids.length === 0)) return;
  }
}
