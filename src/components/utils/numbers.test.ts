import { formatCurrency, formatMoney, formatNumber, formatThousands, roundPercent } from './numbers';

it.each([
  [1234567, '1,234,567', '1.234.567'],
  [50000 / 30, '1,666.67', '1.666,67'],
  [-1234.5, '-1,234.5', '-1.234,5'],
  [3.0999999999999996, '3.1', '3,1'],
  ['1234', '1,234', '1.234'],
  [0, '0', '0'],
  ['', '', ''],
  ['abc', '', ''],
  [null, '', ''],
  [NaN, '', ''],
])('writes %p as %p, or as %p', (value, withCommas, withPoints) => {
  expect(formatNumber(value)).toBe(withCommas);
  expect(formatNumber(value, { mark: '.' })).toBe(withPoints);
});

it('rounds money to whole đồng, and percents to two decimals', () => {
  expect(formatMoney(1234567.4)).toBe('1.234.567');
  expect(formatCurrency(50000 / 30)).toBe('1,667');
  expect(formatThousands('1234567')).toBe('1,234,567');
  expect(roundPercent(12.3456)).toBe(12.35);
});
