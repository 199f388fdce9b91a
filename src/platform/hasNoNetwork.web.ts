export const hasNoNetwork = () => !navigator.onLine;
