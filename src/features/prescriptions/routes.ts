import type { RouteTable } from '@/navigation/ScreenLoader';

import type { OrderCreateNewParams } from './records/form/OrderCreateNewScreen';
import type { PrescriptionProductListParams } from './records/products/PrescriptionProductListScreen';
import type { SearchProductParams } from './records/products/SearchProductInPrescription';

export interface PrescriptionRoutes {
  ORDER_LIST_NEW_SCREEN: undefined;
  ORDER_DETAIL_NEW_SCREEN: { uid: string };
  ORDER_CREATE_NEW_SCREEN: OrderCreateNewParams;
  PRODUCT_IN_PRESCRIPTION_SCREEN: PrescriptionProductListParams;
  SEARCH_PRODUCT_IN_PRESCRIPTION_SCREEN: SearchProductParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends PrescriptionRoutes {}
}

export const prescriptionRoutes: RouteTable<PrescriptionRoutes> = {
  ORDER_LIST_NEW_SCREEN: async () => (await import('./records/OrderListScreen')).OrderListScreen,
  ORDER_DETAIL_NEW_SCREEN: async () => (await import('./records/OrderDetailScreen')).OrderDetailScreen,
  ORDER_CREATE_NEW_SCREEN: async () =>
    (await import('./records/form/OrderCreateNewScreen')).OrderCreateNewScreen,
  PRODUCT_IN_PRESCRIPTION_SCREEN: async () =>
    (await import('./records/products/PrescriptionProductListScreen')).PrescriptionProductListScreen,
  SEARCH_PRODUCT_IN_PRESCRIPTION_SCREEN: async () =>
    (await import('./records/products/SearchProductInPrescription')).SearchProductInPrescription,
};
