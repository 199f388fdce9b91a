import { formatMoney } from '@/components/utils/numbers';

/** 1250000 -> 1.250.000 đ, never with the đ in a line of its own. */
export const dongText = (amount: number) => `${formatMoney(amount)}\u00a0đ`;
