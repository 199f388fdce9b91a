import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { StockIssueParams } from './issues/DetailProductStockAuditScreen';
import type { ProductAtLocationParams } from './product/DetailProductScreen';
import type { StockScanParams } from './scan/TabStockLocationWHScreen';

export interface StockLocationRoutes {
  LIST_PRODUCT_SL_SCREEN: undefined;
  TAB_STOCK_LOCATION_WH_SCREEN: StockScanParams | undefined;
  DETAIL_PRODUCT_SCREEN: ProductAtLocationParams;
  LIST_BARCODE_STOCK_AUDIT_SCREEN: undefined;
  DETAIL_PRODUCT_STOCK_AUDIT_SCREEN: StockIssueParams;
  LocationListSampleScreen: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends StockLocationRoutes {}
}

export const stockLocationRoutes: RouteTable<StockLocationRoutes> = {
  LIST_PRODUCT_SL_SCREEN: atStore(
    async () => (await import('./products/ListProductSLScreen')).ListProductSLScreen,
  ),
  TAB_STOCK_LOCATION_WH_SCREEN: atStore(
    async () => (await import('./scan/TabStockLocationWHScreen')).TabStockLocationWHScreen,
  ),
  DETAIL_PRODUCT_SCREEN: async () => (await import('./product/DetailProductScreen')).DetailProductScreen,
  LIST_BARCODE_STOCK_AUDIT_SCREEN: async () =>
    (await import('./issues/ListBarCodeStockAuditScreen')).ListBarCodeStockAuditScreen,
  DETAIL_PRODUCT_STOCK_AUDIT_SCREEN: atStore(
    async () => (await import('./issues/DetailProductStockAuditScreen')).DetailProductStockAuditScreen,
  ),

  // Nothing opens this one.
  LocationListSampleScreen: async () =>
    (await import('./products/LocationListSampleScreen')).LocationListSampleScreen,
};
