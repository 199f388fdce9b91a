/** The two steps in which cash leaves a store. */
export const CASH_STEPS = ['Thông tin', 'Chuyển giao'] as const;
