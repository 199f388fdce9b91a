import { newestFirst, type Place } from './newestFirst';

const COUNT = 10_000;
const ids = Array.from({ length: COUNT }, (_, index) => index + 1);
const shuffled = [...ids].sort((one, other) => ((one * 7919) % COUNT) - ((other * 7919) % COUNT));

const service = (rows: readonly number[], cap = 50) => {
  const calls: number[] = [];
  const loadPage = async ({ page, limit }: Place) => {
    calls.push(page);
    const size = Math.min(limit, cap);
    return rows.slice((page - 1) * size, page * size);
  };
  return { calls, loadPage };
};

test.each([
  ['the newest first', ids.toReversed(), 50, 1],
  ['the oldest first', ids, 50, 20],
  ['the oldest first, 20 at most', ids, 20, 22],
  ['in another order', shuffled, 50, 210],
  ['a single page in another order', shuffled.slice(0, 30), 50, 2],
  ['nothing', [], 50, 1],
])('finds the newest of ten thousand in few calls: %s', async (_, rows, cap, most) => {
  const { calls, loadPage } = service(rows, cap);
  const [newest] = await newestFirst(loadPage, (id) => id);
  expect(newest).toBe(rows.length > 0 ? Math.max(...rows) : undefined);
  expect(calls.length).toBeLessThanOrEqual(most);
});

test.each([
  ['the newest first', ids.toReversed()],
  ['the oldest first', ids],
  ['in another order', shuffled],
])('gives all that are newer than a known one: %s', async (_, rows) => {
  const { loadPage } = service(rows, 20);
  const found = await newestFirst(loadPage, (id) => id, COUNT - 120);
  expect(found.slice(0, 120)).toEqual(ids.slice(-120).toReversed());
});
