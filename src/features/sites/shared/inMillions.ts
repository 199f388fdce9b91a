import { formatNumber } from '@/components/utils/numbers';

/** A rent or a reward, without its zeros: 7500000 -> 7.5 */
export const inMillions = (amount?: number | null) => formatNumber((amount ?? 0) / 1_000_000);
