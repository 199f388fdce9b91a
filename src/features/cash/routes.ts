import type { StoreSearchParams } from '@/components/stores/StoreCodeSearch';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { NewCashParams } from './create/CashCollectionCreateScreen';
import type { CashOrderParams } from './detail/CashCollectionDetailScreen';
import type { CompletionParams } from './handOver/CollecterInfoUpdateScreen';
import type { HandOverParams } from './handOver/DriverInfoAddScreen';
import type { DriverScanParams } from './handOver/DriverScanScreen';
import type { DriverSearchParams } from './handOver/SearchDriverScreen';
import type { CashFilterParams } from './list/CashCollectionFilterScreen';

export interface CashRoutes {
  CASH_COLLECT_LIST_SCREEN: undefined;
  COLLECT_ITEM_FILTER_SCREEN: CashFilterParams | undefined;
  SEARCH_STORE_CASH_SCREEN: StoreSearchParams;
  CASH_CREATE_NEW_SCREEN: NewCashParams | undefined;
  DRIVER_INFO_ADD_SCREEN: HandOverParams;
  SEARCH_DRIVER_SCREEN: DriverSearchParams;
  DriverScanScreen: DriverScanParams;
  CASH_COLLECT_DETAIL_SCREEN: CashOrderParams;
  CollecterInfoUpdateScreen: CompletionParams;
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
  CASH_CREATE_NEW_SCREEN: async () =>
    (await import('./create/CashCollectionCreateScreen')).CashCollectionCreateScreen,
  DRIVER_INFO_ADD_SCREEN: async () => (await import('./handOver/DriverInfoAddScreen')).DriverInfoAddScreen,
  SEARCH_DRIVER_SCREEN: async () => (await import('./handOver/SearchDriverScreen')).SearchDriverScreen,
  DriverScanScreen: async () => (await import('./handOver/DriverScanScreen')).DriverScanScreen,
  CASH_COLLECT_DETAIL_SCREEN: async () =>
    (await import('./detail/CashCollectionDetailScreen')).CashCollectionDetailScreen,
  CollecterInfoUpdateScreen: async () =>
    (await import('./handOver/CollecterInfoUpdateScreen')).CollecterInfoUpdateScreen,
};
