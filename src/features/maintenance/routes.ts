import type { RouteTable } from '@/navigation/ScreenLoader';

import type { MaintainDetailParams } from './detail/StoreMaintainDetailNewScreen';
import type { CategoryListParams } from './pickers/MaintainCategoryListScreen';
import type { StoreListMaintainParams } from './pickers/StoreListMaintainScreen';

export interface MaintenanceRoutes {
  STORE_MAINTAIN_LIST_NEW_SCREEN: undefined;
  STORE_MAINTAIN_DETAIL_NEW_SCREEN: MaintainDetailParams;
  STORE_MAINTAIN_LIST_CATEGORY_NEW_SCREEN: CategoryListParams;
  STORE_LIST_MAINTAIN_SCREEN: StoreListMaintainParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends MaintenanceRoutes {}
}

export const maintenanceRoutes: RouteTable<MaintenanceRoutes> = {
  STORE_MAINTAIN_LIST_NEW_SCREEN: async () =>
    (await import('./list/StoreMaintainListNewScreen')).StoreMaintainListNewScreen,
  STORE_MAINTAIN_DETAIL_NEW_SCREEN: async () =>
    (await import('./detail/StoreMaintainDetailNewScreen')).StoreMaintainDetailNewScreen,
  STORE_MAINTAIN_LIST_CATEGORY_NEW_SCREEN: async () =>
    (await import('./pickers/MaintainCategoryListScreen')).MaintainCategoryListScreen,
  STORE_LIST_MAINTAIN_SCREEN: async () =>
    (await import('./pickers/StoreListMaintainScreen')).StoreListMaintainScreen,
};
