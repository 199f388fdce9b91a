import type { StoreSearchParams } from '@/components/stores/StoreCodeSearch';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { DeliveryFilterParams } from './list/DeliveryManFilterScreen';
import type { CodeScanParams } from './pickers/FTScanScreen';
import type { DeliveryStepParams } from './stepOf';
import type { CompleteStepParams } from './steps/StepCompleteScreen';

export interface DeliveryRoutes {
  DELIVERY_LIST_SCREEN: undefined;
  DELIVERY_MAN_FILTER_SCREEN: DeliveryFilterParams;
  CREATE_NEW_DELIVERY_SCREEN: undefined;
  STEP_CREATE_NEW_DELIVERY_UPDATE_SCREEN: DeliveryStepParams;
  STEP_DELIVERY_SCREEN: DeliveryStepParams;
  STEP_COMPLETE_SCREEN: CompleteStepParams;
  STEP_CANCEL_SCREEN: DeliveryStepParams;
  FT_SCAN_SCREEN: CodeScanParams;
  SEARCH_STORE_DELIVERY_SCREEN: StoreSearchParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends DeliveryRoutes {}
}

export const deliveryRoutes: RouteTable<DeliveryRoutes> = {
  DELIVERY_LIST_SCREEN: async () => (await import('./list/DeliveryListScreen')).DeliveryListScreen,
  DELIVERY_MAN_FILTER_SCREEN: async () =>
    (await import('./list/DeliveryManFilterScreen')).DeliveryManFilterScreen,
  CREATE_NEW_DELIVERY_SCREEN: async () =>
    (await import('./form/StepCreateNewDeliveryScreen')).StepCreateNewDeliveryScreen,
  STEP_CREATE_NEW_DELIVERY_UPDATE_SCREEN: async () =>
    (await import('./form/StepCreateNewDeliveryUpdateScreen')).StepCreateNewDeliveryUpdateScreen,
  STEP_DELIVERY_SCREEN: async () => (await import('./form/StepDeliveryScreen')).StepDeliveryScreen,
  STEP_COMPLETE_SCREEN: async () => (await import('./steps/StepCompleteScreen')).StepCompleteScreen,
  STEP_CANCEL_SCREEN: async () => (await import('./steps/StepCancelScreen')).StepCancelScreen,
  FT_SCAN_SCREEN: async () => (await import('./pickers/FTScanScreen')).FTScanScreen,
  SEARCH_STORE_DELIVERY_SCREEN: async () =>
    (await import('./pickers/SearchStoreDeliveryScreen')).SearchStoreDeliveryScreen,
};
