import { agrees } from './agrees';

const record = { status: 'done', user: { name: 'Lan' }, photos: ['a.jpg', 'b.jpg'], lines: [{ sku: 'P1' }] };

test.each([
  ['what it holds', { status: 'DONE', user: { name: 'Lan' } }, true],
  ['what it leaves out', { cost: 150, user: { db_id: 7 }, lines: [{ sku: 'P1', quantity: 2 }] }, true],
  ['the same photos in another order', { photos: ['b.jpg', 'a.jpg'] }, true],
  ['a colleague', { user: { name: 'Minh' } }, false],
  ['a photo less', { photos: ['a.jpg'] }, false],
  ['another photo', { photos: ['a.jpg', 'c.jpg'] }, false],
  ['another line', { lines: [{ sku: 'P2', quantity: 2 }] }, false],
])('a record and %s', (_, known, isTold) => {
  expect(agrees(record, known)).toBe(isTold);
});
