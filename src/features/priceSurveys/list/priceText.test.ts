import { priceText } from './priceText';

test.each([
  [45_000, 39_000, '39.000 - 45.000'],
  ['45000', null, '45.000'],
  [0, 15_000, 'Giá giảm giá: 15.000'],
  [null, '0', 'Không có giá'],
  [500, 0, '500'],
])(
  'a price of %p with a discount price of %p reads "%s"',
  (competitor_price, competitor_discount_price, text) =>
    expect(priceText({ competitor_price, competitor_discount_price })).toBe(text),
);
