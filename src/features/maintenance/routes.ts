import type { RouteTable } from '@/navigation/ScreenLoader';

import type { MaintainDetailParams } from './detail/StoreMaintainDetailNewScreen';
import type { HotlineDetailParams } from './hotline/HotlineRequestDetailNewScreen';
import type { CategoryListParams } from './pickers/MaintainCategoryListScreen';
import type { ContractorsListParams } from './pickers/MaintainContractorsListScreen';
import type { RequestTypeListParams } from './pickers/MaintainRequestTypeList';
import type { StoreListMaintainParams } from './pickers/StoreListMaintainScreen';
import type { MaintainStepParams } from './steps/useMaintainStep';

export interface MaintenanceRoutes {
  STORE_MAINTAIN_LIST_NEW_SCREEN: undefined;
  STORE_MAINTAIN_DETAIL_NEW_SCREEN: MaintainDetailParams;
  CREATE_MAINTAIN_NEW_SCREEN: undefined;
  EDIT_MAINTAIN_NEW_SCREEN: MaintainStepParams;
  MAINTAIN_INFORMED_CONTRACTOR_SCREEN: MaintainStepParams;
  MAINTAIN_COMPLETE_SCREEN: MaintainStepParams;
  MAINTAIN_CONFIRM_SCREEN: MaintainStepParams;

  MAINTAIN_REQUEST_TYPE_LIST_SCREEN: RequestTypeListParams;
  STORE_MAINTAIN_LIST_CATEGORY_NEW_SCREEN: CategoryListParams;
  MAINTAIN_CONTRACTORS_LIST_SCREEN: ContractorsListParams;
  STORE_LIST_MAINTAIN_SCREEN: StoreListMaintainParams;

  HOTLINE_REQUEST_LIST_NEW_SCREEN: undefined;
  HOTLINE_REQUEST_DETAIL_NEW_SCREEN: HotlineDetailParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends MaintenanceRoutes {}
}

export const maintenanceRoutes: RouteTable<MaintenanceRoutes> = {
  STORE_MAINTAIN_LIST_NEW_SCREEN: async () =>
    (await import('./list/StoreMaintainListNewScreen')).StoreMaintainListNewScreen,
  STORE_MAINTAIN_DETAIL_NEW_SCREEN: async () =>
    (await import('./detail/StoreMaintainDetailNewScreen')).StoreMaintainDetailNewScreen,
  CREATE_MAINTAIN_NEW_SCREEN: async () => (await import('./form/CreateMaintainScreen')).CreateMaintainScreen,
  EDIT_MAINTAIN_NEW_SCREEN: async () => (await import('./form/EditMaintainScreen')).EditMaintainScreen,
  MAINTAIN_INFORMED_CONTRACTOR_SCREEN: async () =>
    (await import('./steps/MaintainInformedContractorScreen')).MaintainInformedContractorScreen,
  MAINTAIN_COMPLETE_SCREEN: async () =>
    (await import('./steps/MaintainCompleteScreen')).MaintainCompleteScreen,
  MAINTAIN_CONFIRM_SCREEN: async () => (await import('./steps/MaintainConfirmScreen')).MaintainConfirmScreen,

  MAINTAIN_REQUEST_TYPE_LIST_SCREEN: async () =>
    (await import('./pickers/MaintainRequestTypeList')).MaintainRequestTypeList,
  MAINTAIN_CONTRACTORS_LIST_SCREEN: async () =>
    (await import('./pickers/MaintainContractorsListScreen')).MaintainContractorsListScreen,
  STORE_MAINTAIN_LIST_CATEGORY_NEW_SCREEN: async () =>
    (await import('./pickers/MaintainCategoryListScreen')).MaintainCategoryListScreen,
  STORE_LIST_MAINTAIN_SCREEN: async () =>
    (await import('./pickers/StoreListMaintainScreen')).StoreListMaintainScreen,

  HOTLINE_REQUEST_LIST_NEW_SCREEN: async () =>
    (await import('./hotline/HotlineRequestListNewScreen')).HotlineRequestListNewScreen,
  HOTLINE_REQUEST_DETAIL_NEW_SCREEN: async () =>
    (await import('./hotline/HotlineRequestDetailNewScreen')).HotlineRequestDetailNewScreen,
};
