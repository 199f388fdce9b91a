import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { CashRoutes } from './routes';

export const usedBy = 'storeManager';

export const cashExamples: RouteExamples<CashRoutes> = {
  SEARCH_STORE_CASH_SCREEN: { onSelectStore: () => {} },
};
