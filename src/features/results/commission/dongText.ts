import { formatMoney } from '@/components/utils/numbers';

/** 1250000 -> 1.250.000 đ */
export const dongText = (amount: number) => `${formatMoney(amount)} đ`;
