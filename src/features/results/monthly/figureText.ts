import { formatMoney } from '@/components/utils/numbers';

export const UNKNOWN = 'Chưa có thông tin';

type Figure = number | null | undefined;

/** 1234567.89 -> 1.234.568 */
export const wholeText = (amount: number) => formatMoney(amount, '.');

export const amountText = (amount: Figure) => (amount == null ? UNKNOWN : wholeText(amount));

/** 95.456 -> 95.46% */
export const percentText = (percent: Figure, sign = '%') =>
  percent == null ? UNKNOWN : `${percent.toFixed(2)}${sign}`;
