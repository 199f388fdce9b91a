import { findListed } from './findListed';
import type { Place } from './newestFirst';

const ids = Array.from({ length: 1000 }, (_, index) => index + 1);

/** A service that sends 50 at most, and goes on with its last page after the end. */
const repeating = async ({ page, limit }: Place) => {
  const size = Math.min(limit, 50);
  const start = Math.min((page - 1) * size, ids.length - size);
  return ids.slice(start, start + size);
};
const ending = async ({ page, limit }: Place) => ids.slice((page - 1) * limit, page * limit);
/** A page begins with null where the service could not give its first record. */
const lacking = async (place: Place) => [null!, ...(await ending(place)).slice(1)];

test.each([
  ['on the first page', ending, [7], [7]],
  ['on the first and the last', ending, [1000, 7], [7, 1000]],
  ['behind one that could not be given', lacking, [1000], [1000]],
  ['nowhere', ending, [1001], []],
  ['on the last of many small pages', repeating, [1000], [1000]],
  ['nowhere, though the service never ends', repeating, [7, 1001], [7]],
])('finds records %s', async (_, loadPage, wanted, found) => {
  await expect(findListed(loadPage, (row) => row, wanted)).resolves.toEqual(found);
});
