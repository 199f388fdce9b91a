export const usedBy = 'storeManager';
