/*
 * Pins down how a product line is read from a photo, checked, and joined with a catalogue product.
 * Most cases concern the unit: it may be kept, replaced by the usual one or left open, depending
 * on what was said before the product was found.
 */
import { NOT_SOLD, SOLD } from '@/config/prescriptionCodes';

import { errorsOf, lineOfRead, newLine, withProduct, withReason, withStatus } from './PrescriptionLine';

// Quantity and unit are judged separately. "ngày 2 lần, 10 viên" holds two numbers, so the
// quantity stays empty, but a single unit, which is taken. "2 hộp (vỉ)" is the reverse.
test.each([
  ['20 viên', '20', 'Viên'],
  ['2 HỘP', '2', 'Hộp'],
  ['2', '2', undefined],
  ['ngày 2 lần, 10 viên', '', 'Viên'],
  ['2 hộp (vỉ)', '2', undefined],
  ['', '', undefined],
])('%j on a photo is the quantity %j in the unit %j', (text, quantity, unit) => {
  const line = lineOfRead({ name: 'A', quantity: text });
  expect([line.quantity, line.productVariantSelect?.unit]).toEqual([quantity, unit]);
});

/**
 * The smallest unit stands second among the variants, so that finding it by name gives another
 * result than taking the first.
 */
const product = {
  db_id: 1,
  name: 'Paracetamol 500mg',
  erp_sku: 'P00001',
  images: null,
  smallest_unit: { web_name: 'Viên' },
  productVariants: [
    { db_id: 1, unit: 'Hộp' },
    { db_id: 3, unit: 'Viên' },
  ],
};
const whole = { ...withProduct(newLine, product), quantity: '5' };

// "+5" and "05" are whole numbers above 0. "-0" has a valid form but is not above 0, while "5 "
// fails on its form because nothing is trimmed.
test.each([
  ['+5', undefined],
  ['05', undefined],
  ['-0', 'Số lượng phải lớn hơn 0'],
  ['5.5', 'Số lượng không hợp lệ'],
  ['5 ', 'Số lượng không hợp lệ'],
  ['', 'Bạn phải nhập số lượng'],
])('of the quantity %j the products screen says %j', (quantity, error) => {
  expect(errorsOf({ ...whole, quantity }).quantity).toBe(error);
});

test.each([
  ['sold', SOLD, 0, 'Bắt buộc phải chọn mã P'],
  ['not sold, out of stock', NOT_SOLD, 1, 'Bắt buộc phải chọn mã P'],
  ['not sold, not in the chain’s range', NOT_SOLD, 2, undefined],
  ['not sold for another reason', NOT_SOLD, 5, undefined],
])('a product without a code that was %s', (_, status, reason, error) => {
  // The status has to be set before the reason, for a change to SOLD clears the reason.
  expect(errorsOf(withReason(withStatus(newLine, status), reason)).sku).toBe(error);
});

test('a product of the catalogue comes in its smallest unit, and takes an earlier reason away', () => {
  const line = withProduct(withReason(withStatus(newLine, NOT_SOLD), 2), product);
  expect(line).toMatchObject({ productVariantSelect: { unit: 'Viên' }, reason: '', reasonStatus: 0 });
  // Without a smallest unit the first variant is taken.
  const { productVariantSelect } = withProduct(newLine, { ...product, smallest_unit: null });
  expect(productVariantSelect).toMatchObject({ unit: 'Hộp' });
});

test('the unit on the photo stands when its product is found, also where the quantity is still to be typed', () => {
  const unitFor = (quantity: string) =>
    withProduct(lineOfRead({ name: 'A', quantity }), product).productVariantSelect?.unit;
  // Two numbers leave the quantity empty, yet the unit that was read differs from the line's usual
  // one, which is undefined without variants. So it counts as said and is kept.
  expect(unitFor('ngày 2 lần, 3 hộp')).toBe('Hộp');
  expect(unitFor('ngày 2 lần, 3 tuýp')).toBeUndefined();
  // What another product has brought along was never said.
  const boxesOnly = { ...product, smallest_unit: null, productVariants: [{ db_id: 1, unit: 'Hộp' }] };
  // The first product brought "Hộp" along as its usual unit, and no quantity was typed. The unit
  // therefore gives way to "Viên".
  const corrected = withProduct(withProduct(newLine, boxesOnly), product);
  expect(corrected.productVariantSelect?.unit).toBe('Viên');
});

test('a quantity is not taken for as many of another unit when its product is found', () => {
  const boxes = { ...newLine, quantity: '2', productVariantSelect: { unit: 'Hộp' } };
  expect(withProduct(boxes, product)).toMatchObject({ quantity: '2', productVariantSelect: { unit: 'Hộp' } });
  const tubes = { ...boxes, productVariantSelect: { unit: 'Tuýp' } };
  expect(withProduct(tubes, product).productVariantSelect).toBeUndefined();
  // A quantity without a unit also blocks the usual unit: "2" must not silently become two pills,
  // so the user has to choose.
  const unknown = lineOfRead({ name: 'A', quantity: '2' });
  expect(errorsOf(withProduct(unknown, product)).unit).toBe('Bắt buộc phải chọn đơn vị');
});
