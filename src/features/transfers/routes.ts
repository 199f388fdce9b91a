import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';
import { screenOf } from '@/navigation/screenOf';

import type { ConfirmTransfersParams } from './photos/ConfirmTFTrackingScreen';
import type { TransferDetailParams, TransferKind } from './TransferKind';
import type { SoughtProduct } from './TransferOrder';

export interface TransferRoutes {
  ListTFTrackingScreen: undefined;
  ListTFTrackingNewScreen: undefined;
  LIST_TF_FROM_PRODUCT_SCREEN: { product?: SoughtProduct } | undefined;
  LIST_TF_FROM_PRODUCT_SCREEN_NEW: { product?: SoughtProduct } | undefined;
  SearchTFByScanScreen: undefined;
  SearchTFByScanNewScreen: undefined;
  SEARCH_TF_BY_CODE_SCREEN: undefined;
  SEARCH_TF_BY_CODE_SCREEN_NEW: undefined;
  DetailTFTracking: TransferDetailParams;
  DetailTFTrackingScreen: TransferDetailParams;
  CONFIRM_TF_TRACKING_SCREEN: ConfirmTransfersParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends TransferRoutes {}
}

const main = async (): Promise<TransferKind> => (await import('./kinds/mainTransfers')).mainTransfers;
const own = async (): Promise<TransferKind> => (await import('./kinds/ownTransfers')).ownTransfers;

const ofProduct = screenOf(
  async () => (await import('./lists/ListTFFromProductScreen')).ListTFFromProductScreen,
);
const scan = screenOf(async () => (await import('./search/SearchTFByScanScreen')).SearchTFByScanScreen);
const search = screenOf(async () => (await import('./search/SearchTFByCodeScreen')).SearchTFByCodeScreen);

export const transferRoutes: RouteTable<TransferRoutes> = {
  ListTFTrackingScreen: atStore(
    async () => (await import('./lists/ListTFTrackingScreen')).ListTFTrackingScreen,
  ),
  ListTFTrackingNewScreen: atStore(
    async () => (await import('./lists/ListTFTrackingNewScreen')).ListTFTrackingNewScreen,
  ),
  LIST_TF_FROM_PRODUCT_SCREEN: ofProduct(main),
  LIST_TF_FROM_PRODUCT_SCREEN_NEW: ofProduct(own),
  SearchTFByScanScreen: scan(main),
  SearchTFByScanNewScreen: scan(own),
  SEARCH_TF_BY_CODE_SCREEN: search(main),
  SEARCH_TF_BY_CODE_SCREEN_NEW: search(own),
  DetailTFTracking: async () => (await import('./detail/DetailTFTracking')).DetailTFTracking,
  DetailTFTrackingScreen: async () =>
    (await import('./detail/DetailTFTrackingScreen')).DetailTFTrackingScreen,
  CONFIRM_TF_TRACKING_SCREEN: async () =>
    (await import('./photos/ConfirmTFTrackingScreen')).ConfirmTFTrackingScreen,
};
