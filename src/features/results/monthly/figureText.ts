import { formatMoney } from '@/components/utils/numbers';

export const UNKNOWN = 'Chưa có thông tin';

type Figure = number | null | undefined;

export const amountText = (amount: Figure) => (amount == null ? UNKNOWN : formatMoney(amount));

/** 95.456 -> 95.46% */
export const percentText = (percent: Figure, sign = '%') =>
  percent == null ? UNKNOWN : `${percent.toFixed(2)}${sign}`;
