import type { RouteTable } from '@/navigation/ScreenLoader';

import type { CashFilterParams } from './list/CashCollectionFilterScreen';
import type { StoreSearchParams } from './SearchStoreCashScreen';

export interface CashRoutes {
  CASH_COLLECT_LIST_SCREEN: undefined;
  COLLECT_ITEM_FILTER_SCREEN: CashFilterParams | undefined;
  SEARCH_STORE_CASH_SCREEN: StoreSearchParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends CashRoutes {}
}

export const cashRoutes: RouteTable<CashRoutes> = {
  CASH_COLLECT_LIST_SCREEN: async () =>
    (await import('./list/CashCollectionListScreen')).CashCollectionListScreen,
  COLLECT_ITEM_FILTER_SCREEN: async () =>
    (await import('./list/CashCollectionFilterScreen')).CashCollectionFilterScreen,
  SEARCH_STORE_CASH_SCREEN: async () => (await import('./SearchStoreCashScreen')).SearchStoreCashScreen,
};
