import type { UploadFile } from '@/platform/UploadFile';

import { readDecimal } from '../shared/readDecimal';
import { readSize, sizeText } from '../shared/readSize';
import { contentOfForm, emptied, emptyForm, emptySlots, filled } from './ReferralForm';

const photo = (name: string): UploadFile => ({ uri: name, name, type: 'image/jpeg' });

test.each([
  ['7,5', 7.5],
  ['7.5', 7.5],
  [' 12 ', 12],
  ['0', undefined],
  ['-3', undefined],
  ['7,5 triệu', undefined],
  ['1.500,5', undefined],
  ['', undefined],
])('"%s" is read as %s', (text, value) => expect(readDecimal(text)).toBe(value));

test.each([
  ['1.110', 1110],
  ['1,110', 1110],
  ['1.110,5', 1110.5],
  ['12.500.000', 12500000],
  ['7.5', 7.5],
  ['0.125', 0.125],
  ['12.5.3', undefined],
])('the size "%s" is read as %s', (text, value) => expect(readSize(text)).toBe(value));

test.each([7.5, 12.345, 152.5875, 1234.5, 1234.567, 0.125, 1110])(
  'a size of %s stays the same in its field',
  (size) => expect(readSize(sizeText(size))).toBe(size),
);

test('photos keep their places, and go with the last one first', () => {
  const views = [1, 2, 0].reduce((slots, index) => filled(slots, index, photo(`view ${index}`)), emptySlots);
  expect(views).toHaveLength(4);
  const all = filled(views, 3, photo('shop'));
  expect(all).toHaveLength(5);

  const withoutFront = emptied(all, 1);
  expect(withoutFront.map((slot) => slot.photo && 'there')).toEqual(['there', null, 'there', 'there']);
  // A photo in the last place is no empty place.
  expect(emptied(withoutFront, 0)).toHaveLength(4);

  const sent = contentOfForm(emptyForm, withoutFront).location_pictures as readonly UploadFile[];
  expect(sent.map(({ name }) => name)).toEqual(['shop', 'view 2', 'view 0']);
});
