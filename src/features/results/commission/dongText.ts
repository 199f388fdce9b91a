import { wholeText } from '../monthly/figureText';

/** 1250000 -> 1.250.000 đ */
export const dongText = (amount: number) => `${wholeText(amount)} đ`;
