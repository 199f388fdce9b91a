import { formatNumber } from '@/components/utils/numbers';

/** A size as the cards write it. */
export const metres = (value?: number | null) => (value == null ? '-' : `${formatNumber(value)}m`);
