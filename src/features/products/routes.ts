import type { RouteTable } from '@/navigation/ScreenLoader';

import type { PlainProductInfoParams } from './lookup/PlainProductInfoScreen';
import type { ProductInfoParams } from './lookup/ProductInfoScreen';

export interface ProductRoutes {
  /** Stock counts will scan their products here too. */
  ProductScanScreen: { type: 'product' };
  SearchProductInfoScreen: undefined;
  ProductDetailScanNew: ProductInfoParams;
  ProductDetailNew: PlainProductInfoParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends ProductRoutes {}
}

export const productRoutes: RouteTable<ProductRoutes> = {
  ProductScanScreen: async () => (await import('./lookup/ProductScanScreen')).ProductScanScreen,
  SearchProductInfoScreen: async () =>
    (await import('./lookup/ProductInfoSearchScreen')).ProductInfoSearchScreen,
  ProductDetailScanNew: async () => (await import('./lookup/ProductInfoScreen')).ProductInfoScreen,
  ProductDetailNew: async () => (await import('./lookup/PlainProductInfoScreen')).PlainProductInfoScreen,
};
