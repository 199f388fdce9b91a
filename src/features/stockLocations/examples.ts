/*
 * Sample parameters for the two product screens, both for product P00001 at location B3-02 so that
 * the examples agree, and a table that assigns three stock location screens to 'warehouse'.
 */
import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { StockLocationRoutes } from './routes';

export const usedBy = {
  LIST_PRODUCT_SL_SCREEN: 'warehouse',
  TAB_STOCK_LOCATION_WH_SCREEN: 'warehouse',
  DETAIL_PRODUCT_SCREEN: 'warehouse',
};

export const stockLocationExamples: RouteExamples<StockLocationRoutes> = {
  DETAIL_PRODUCT_SCREEN: { product_code: 'P00001', location_code: 'B3-02' },
  DETAIL_PRODUCT_STOCK_AUDIT_SCREEN: {
    item: {
      id: 'StockIssue-130',
      db_id: 130,
      product_code: 'P00001',
      location_code: 'B3-02',
      issue_type: 1,
      status: 0,
      created_at: '05/03/2026 09:07',
      note: 'Hàng nằm ở kệ bên cạnh',
    },
  },
};
