/** What stands between groups of three digits. The other one stands before decimals. */
export type GroupMark = ',' | '.';

type Figure = number | string | null | undefined;

interface Look {
  mark?: GroupMark;
  /** At most; zeros at the end are left out. */
  decimals?: number;
}

const round = (value: number, decimals: number) => Math.round(value * 10 ** decimals) / 10 ** decimals;

/** To two decimals. */
export const roundPercent = (value: number) => round(value, 2);

/** A value that may be a figure, to two decimals and without marks: it may as well be a code. */
export const roundedValue = <Value>(value: Value) =>
  typeof value === 'number' ? roundPercent(value) : value;

/** 1234567 -> 1,234,567. For digits that are being typed; a figure is written with `formatNumber`. */
export const groupDigits = (digits: string, mark: GroupMark = ',') =>
  digits.replace(/\B(?=(\d{3})+(?!\d))/g, mark);

/** 1234567.891 -> 1,234,567.89, or with the mark "." 1.234.567,89. Nothing where there is no number. */
export function formatNumber(value: Figure, { mark = ',', decimals = 2 }: Look = {}) {
  const number = value == null || value === '' ? NaN : Number(value);
  if (!Number.isFinite(number)) return '';
  const [whole = '', fraction] = String(round(number, decimals)).split('.');
  return [groupDigits(whole, mark), fraction].filter(Boolean).join(mark === ',' ? '.' : ',');
}

const inDong = (mark: GroupMark) => (amount: Figure) => formatNumber(amount, { mark, decimals: 0 });

/** An amount in whole đồng, as earnings, refunds and competitors' prices are written: 1666.67 -> 1.667 */
export const formatMoney = inDong('.');

/** The same as requests, deliveries and forms write it: 1666.67 -> 1,667 */
export const formatCurrency = inDong(',');

/** That of a product's price, and of a store's takings: 1666.67 -> 1,667 */
export const formatThousands = formatCurrency;
