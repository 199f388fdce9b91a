import { formatThousands } from '@/components/utils/numbers';

/** 1234567.89 -> 1,234,567.89; nothing for nothing. */
export function formatNumber(value?: number | string | null) {
  const [whole = '', ...decimals] = String(value || '').split('.');
  return [formatThousands(whole), ...decimals].join('.');
}

/** A rent or a reward, without its zeros: 7500000 -> 7.5 */
export const inMillions = (value?: number | null) => Number(value ?? 0) / 1_000_000;
