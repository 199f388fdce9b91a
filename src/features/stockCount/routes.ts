import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { CountDetailParams } from './count/CountDetailScreen';
import type { CountEntryParams } from './count/CountEntryScreen';
import type { CountUpdateParams } from './count/CountUpdateScreen';
import type { SkuFilterParams } from './lines/SkuFilterScreen';
import type { SkuListParams } from './lines/SkuListScreen';
import type { DiscrepancyParams } from './review/DiscrepancyScreen';

export interface StockCountRoutes {
  CheckSumTest: undefined;
  CheckSumHistoryScreen: undefined;
  SkuListScreen: SkuListParams;
  SkuFilterScreen: SkuFilterParams;
  CheckSumScanDetailScreen: CountEntryParams;
  CheckSumUpdateStoreScreen: CountUpdateParams;
  CheckSumStockDetailScreen: CountDetailParams;
  ConfirmWrongCheckSumScreen: undefined;
  DetailCheckSumLostScreen: DiscrepancyParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends StockCountRoutes {}
}

export const stockCountRoutes: RouteTable<StockCountRoutes> = {
  CheckSumTest: atStore(async () => (await import('./home/StockCountScreen')).StockCountScreen),
  CheckSumHistoryScreen: async () => (await import('./history/CountHistoryScreen')).CountHistoryScreen,
  SkuListScreen: async () => (await import('./lines/SkuListScreen')).SkuListScreen,
  SkuFilterScreen: async () => (await import('./lines/SkuFilterScreen')).SkuFilterScreen,
  CheckSumScanDetailScreen: async () => (await import('./count/CountEntryScreen')).CountEntryScreen,
  CheckSumUpdateStoreScreen: async () => (await import('./count/CountUpdateScreen')).CountUpdateScreen,
  CheckSumStockDetailScreen: async () => (await import('./count/CountDetailScreen')).CountDetailScreen,
  ConfirmWrongCheckSumScreen: atStore(
    async () => (await import('./review/DiscrepancyListScreen')).DiscrepancyListScreen,
  ),
  DetailCheckSumLostScreen: async () => (await import('./review/DiscrepancyScreen')).DiscrepancyScreen,
};
