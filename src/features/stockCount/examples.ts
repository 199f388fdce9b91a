/*
 * Holds sample parameters for the stock count screens, keyed by route name. The type ties them to
 * StockCountRoutes, so a changed route parameter shows up here at compile time.
 */
import type { RouteExamples } from '@/navigation/ScreenLoader';

import { NO_FILTER } from './lines/CountFilter';
import type { StockCountRoutes } from './routes';

/**
 * Shared by the list and the filter example, so both show the same period.
 */
const storeCheckInventory = {
  db_id: 10101,
  code: 'KK261117',
  start_time: '2026-11-17 00:00:00',
  end_time: '2026-11-30 23:59:59',
  product_quantity: 26,
  count_product_quantity: 25,
  correct_product_quantity: 21,
  storeCheckInventoryUsers: [{ user: { name: 'Nguyễn Thị Thu Hà', employee_id: '10001' } }],
};

/**
 * Not counted yet, so time and user are null, though the units already carry quantities equal to
 * their stock.
 */
const line = {
  db_id: 2,
  status: 'Not_Count_Yet',
  db_status: 0,
  check_time: null,
  user: null,
  product: { name: 'Ibuprofen 400mg', images: null, erp_star: 2, erp_sku: 'P00002' },
  storeCheckInventoryUnits: [
    { db_id: 4, stock_quantity: 3, count_stock_quantity: 3, productVariant: { unit: 'Hộp' } },
    { db_id: 5, stock_quantity: 6, count_stock_quantity: 6, productVariant: { unit: 'Vỉ' } },
  ],
};

/**
 * The filter's callback does nothing, as no list waits for the choice here.
 */
export const stockCountExamples: RouteExamples<StockCountRoutes> = {
  SkuListScreen: { storeCheckInventory },
  SkuFilterScreen: { filter: NO_FILTER, period: storeCheckInventory, callBack: () => {} },
  CheckSumScanDetailScreen: { data: line },
  CheckSumUpdateStoreScreen: { id: 2 },
  CheckSumStockDetailScreen: { id: 2, check_id: 101, canEdit: true },
  DetailCheckSumLostScreen: { id: 15 },
};
