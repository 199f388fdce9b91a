import type { PickedImage } from '@/components/media/PickedImage';
import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { OrderCreateNewParams } from './orders/form/OrderCreateNewScreen';
import type { PrescriptionProductListParams } from './orders/products/PrescriptionProductListScreen';
import type { SearchProductParams } from './orders/products/SearchProductInPrescription';

export interface PrescriptionRoutes {
  ORDER_LIST_NEW_SCREEN: undefined;
  ORDER_DETAIL_NEW_SCREEN: { uid: string };
  ORDER_CREATE_NEW_SCREEN: OrderCreateNewParams;
  PRODUCT_IN_PRESCRIPTION_SCREEN: PrescriptionProductListParams;
  SEARCH_PRODUCT_IN_PRESCRIPTION_SCREEN: SearchProductParams;
  // The older generation, on the GraphQL service; no tile leads there.
  /** With `create_new_order` the camera comes at once. */
  PrescriptionOrderListScreen: { create_new_order?: boolean } | undefined;
  PrescriptionOrderDetailScreen: { db_id: number };
  OrderEditScreen: { image: PickedImage };
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends PrescriptionRoutes {}
}

export const prescriptionRoutes: RouteTable<PrescriptionRoutes> = {
  ORDER_LIST_NEW_SCREEN: async () => (await import('./orders/OrderListScreen')).OrderListScreen,
  ORDER_DETAIL_NEW_SCREEN: async () => (await import('./orders/OrderDetailScreen')).OrderDetailScreen,
  ORDER_CREATE_NEW_SCREEN: atStore(
    async () => (await import('./orders/form/OrderCreateNewScreen')).OrderCreateNewScreen,
  ),
  PRODUCT_IN_PRESCRIPTION_SCREEN: async () =>
    (await import('./orders/products/PrescriptionProductListScreen')).PrescriptionProductListScreen,
  SEARCH_PRODUCT_IN_PRESCRIPTION_SCREEN: async () =>
    (await import('./orders/products/SearchProductInPrescription')).SearchProductInPrescription,
  PrescriptionOrderListScreen: async () =>
    (await import('./olderOrders/PrescriptionOrderListScreen')).PrescriptionOrderListScreen,
  PrescriptionOrderDetailScreen: async () =>
    (await import('./olderOrders/PrescriptionOrderDetailScreen')).PrescriptionOrderDetailScreen,
  OrderEditScreen: atStore(async () => (await import('./olderOrders/OrderEditScreen')).OrderEditScreen),
};
