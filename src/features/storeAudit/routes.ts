import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { ApprovalParams } from './approval/ApprovalScreen';
import type { RecountParams } from './approval/RecountScreen';
import type { CountResultParams } from './count/CountResultScreen';
import type { CountParams } from './count/CountScreen';
import type { AuditFilterParams } from './filter/AuditFilterScreen';
import type { CountStatusFilterParams } from './filter/CountStatusFilterScreen';
import type { AuditSkuListParams } from './history/AuditSkuListScreen';
import type { ProductAuditHistoryParams } from './history/ProductAuditHistoryScreen';

export interface StoreAuditRoutes {
  CHECK_SUM_NEW_SCREEN: undefined;
  SCAN_PRODUCT_CHECK_SUM_SCREEN: undefined;
  SEARCH_PRODUCT_CHECK_SUM_SCREEN: undefined;
  PRODUCT_CHECK_SUM_EDIT_SCREEN: CountParams;
  PRODUCT_CHECK_SUM_DETAIL_SCREEN: CountResultParams;
  FILTER_CHECK_SUM_SCREEN: AuditFilterParams;
  CountStatusFilterScreen: CountStatusFilterParams;
  HISTORY_CHECK_SUM_SCREEN: undefined;
  PRODUCT_CHECK_INVENTORY_SCREEN: AuditSkuListParams;
  HISTORY_SCAN_OF_PRODUCT_SCREEN: ProductAuditHistoryParams;
  LIST_CHECK_SUM_NORMAL_ADMIN_SCREEN: undefined;
  LIST_CHECK_SUM_LOST_ADMIN_SCREEN: undefined;
  PRODUCT_DETAIL_ADMIN_SCREEN: ApprovalParams;
  PRODUCT_DETAIL_ADMIN_EDIT_SCREEN: RecountParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends StoreAuditRoutes {}
}

export const storeAuditRoutes: RouteTable<StoreAuditRoutes> = {
  CHECK_SUM_NEW_SCREEN: atStore(async () => (await import('./home/StoreAuditScreen')).StoreAuditScreen),
  SCAN_PRODUCT_CHECK_SUM_SCREEN: async () => (await import('./home/AuditScanScreen')).AuditScanScreen,
  SEARCH_PRODUCT_CHECK_SUM_SCREEN: async () => (await import('./home/AuditSearchScreen')).AuditSearchScreen,
  PRODUCT_CHECK_SUM_EDIT_SCREEN: async () => (await import('./count/CountScreen')).CountScreen,
  PRODUCT_CHECK_SUM_DETAIL_SCREEN: async () => (await import('./count/CountResultScreen')).CountResultScreen,
  FILTER_CHECK_SUM_SCREEN: async () => (await import('./filter/AuditFilterScreen')).AuditFilterScreen,
  HISTORY_CHECK_SUM_SCREEN: async () => (await import('./history/AuditHistoryScreen')).AuditHistoryScreen,
  PRODUCT_CHECK_INVENTORY_SCREEN: async () =>
    (await import('./history/AuditSkuListScreen')).AuditSkuListScreen,
  HISTORY_SCAN_OF_PRODUCT_SCREEN: async () =>
    (await import('./history/ProductAuditHistoryScreen')).ProductAuditHistoryScreen,
  LIST_CHECK_SUM_NORMAL_ADMIN_SCREEN: atStore(
    async () => (await import('./approval/CurrentApprovalsScreen')).CurrentApprovalsScreen,
  ),
  LIST_CHECK_SUM_LOST_ADMIN_SCREEN: atStore(
    async () => (await import('./approval/CountedApprovalsScreen')).CountedApprovalsScreen,
  ),
  PRODUCT_DETAIL_ADMIN_SCREEN: async () => (await import('./approval/ApprovalScreen')).ApprovalScreen,
  PRODUCT_DETAIL_ADMIN_EDIT_SCREEN: async () => (await import('./approval/RecountScreen')).RecountScreen,

  // Nothing opens this one.
  CountStatusFilterScreen: async () =>
    (await import('./filter/CountStatusFilterScreen')).CountStatusFilterScreen,
};
