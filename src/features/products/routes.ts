import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { BasketScanParams } from './basket/BasketScanScreen';
import type { BasketSearchParams } from './basket/BasketSearchScreen';
import type { ReplaceTagParams } from './priceTags/ReplaceTagScreen';
import type { ReplacementSearchParams } from './priceTags/ReplacementSearchScreen';
import type { ReplacementScanParams } from './priceTags/ReplacementScanScreen';
import type { PlainProductInfoParams } from './lookup/PlainProductInfoScreen';
import type { ProductInfoParams } from './lookup/ProductInfoScreen';
import type { ProductSearchParams } from './lookup/useFoundProduct';
import type { NearDateEditParams } from './nearExpiry/NearDateEditScreen';
import type { NearDateFormParams } from './nearExpiry/NearDateFormScreen';

export interface ProductRoutes {
  ProductScanScreen: ProductSearchParams;
  SearchProductInfoScreen: ProductSearchParams;
  ProductDetailScanNew: ProductInfoParams;
  ProductDetailNew: PlainProductInfoParams;
  ProductDetailByCodeScreen: { sku: string };
  TabBarcodeExpiredScreen: undefined;
  NearDateItemFormScreen: NearDateFormParams;
  NearDateItemEditScreen: NearDateEditParams;
  LIST_PRODUCT_SEARCH_STORE_SCREEN: undefined;
  SCAN_PRODUCT_NEAR_STORE_SCREEN: BasketScanParams;
  SEARCH_PRODUCT_NEAR_STORE_SCREEN: BasketSearchParams;
  SCAN_VOUCHER_SCREEN: undefined;
  PRODUCT_REPLACEMENT_SCREEN: ReplaceTagParams;
  SEARCH_PRODUCT_REPLACEMENT_SCREEN: ReplacementSearchParams;
  PRODUCT_REPLACEMENT_SCAN_SCREEN: ReplacementScanParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends ProductRoutes {}
}

export const productRoutes: RouteTable<ProductRoutes> = {
  ProductScanScreen: async () => (await import('./lookup/ProductScanScreen')).ProductScanScreen,
  SearchProductInfoScreen: async () =>
    (await import('./lookup/ProductInfoSearchScreen')).ProductInfoSearchScreen,
  ProductDetailScanNew: async () => (await import('./lookup/ProductInfoScreen')).ProductInfoScreen,
  TabBarcodeExpiredScreen: atStore(
    async () => (await import('./nearExpiry/NearExpiryScreen')).NearExpiryScreen,
  ),
  NearDateItemFormScreen: async () => (await import('./nearExpiry/NearDateFormScreen')).NearDateFormScreen,
  NearDateItemEditScreen: async () => (await import('./nearExpiry/NearDateEditScreen')).NearDateEditScreen,
  LIST_PRODUCT_SEARCH_STORE_SCREEN: atStore(async () => (await import('./basket/BasketScreen')).BasketScreen),
  SCAN_PRODUCT_NEAR_STORE_SCREEN: async () => (await import('./basket/BasketScanScreen')).BasketScanScreen,
  SEARCH_PRODUCT_NEAR_STORE_SCREEN: async () =>
    (await import('./basket/BasketSearchScreen')).BasketSearchScreen,
  SCAN_VOUCHER_SCREEN: atStore(async () => (await import('./vouchers/VoucherScanScreen')).VoucherScanScreen),
  PRODUCT_REPLACEMENT_SCREEN: atStore(
    async () => (await import('./priceTags/ReplaceTagScreen')).ReplaceTagScreen,
  ),
  SEARCH_PRODUCT_REPLACEMENT_SCREEN: async () =>
    (await import('./priceTags/ReplacementSearchScreen')).ReplacementSearchScreen,
  PRODUCT_REPLACEMENT_SCAN_SCREEN: async () =>
    (await import('./priceTags/ReplacementScanScreen')).ReplacementScanScreen,

  // Nothing opens these.
  ProductDetailNew: async () => (await import('./lookup/PlainProductInfoScreen')).PlainProductInfoScreen,
  ProductDetailByCodeScreen: async () => (await import('./lookup/ProductByCodeScreen')).ProductByCodeScreen,
};
