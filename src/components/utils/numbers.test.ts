import { formatCurrency, formatMoney, formatThousands, roundPercent } from './numbers';

it.each([
  [1234567, '1.234.567'],
  [1234567.89, '1.234.567'],
  [-1234.9, '-1.234'],
  [999, '999'],
  ['1234,5', '1.234'],
  [0, 0],
  [0.5, 0.5],
  ['0', '0'],
  ['', ''],
  ['abc', 'abc'],
  [null, null],
])('writes the money %p as %p', (value, written) => {
  expect(formatMoney<unknown>(value)).toBe(written);
});

it('writes amounts with commas, and percents with two decimals', () => {
  expect(formatCurrency(1234567)).toBe('1,234,567');
  expect(formatThousands(-1234)).toBe('-1,234');
  expect(roundPercent(12.3456)).toBe(12.35);
});
