import type { RouteTable } from '@/navigation/ScreenLoader';

import type { AuditedProductParams } from './DetailAuditProductScreen';
import type { RegionParams } from './ListProductInRegionScreen';
import type { RegionListParams } from './ListRegionAuditScreen';

export interface FinanceAuditRoutes {
  ChooseAuditStore: undefined;
  ListRegionAuditScreen: RegionListParams;
  ListProductInRegionScreen: RegionParams;
  DetailAuditProductScreen: AuditedProductParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends FinanceAuditRoutes {}
}

export const financeAuditRoutes: RouteTable<FinanceAuditRoutes> = {
  ChooseAuditStore: async () => (await import('./ChooseAuditStore')).ChooseAuditStore,
  ListRegionAuditScreen: async () => (await import('./ListRegionAuditScreen')).ListRegionAuditScreen,
  ListProductInRegionScreen: async () =>
    (await import('./ListProductInRegionScreen')).ListProductInRegionScreen,
  DetailAuditProductScreen: async () => (await import('./DetailAuditProductScreen')).DetailAuditProductScreen,
};
