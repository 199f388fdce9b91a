export const usedBy = 'pharmacist';
