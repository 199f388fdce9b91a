import dayjs from 'dayjs';

import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { ProductRoutes } from './routes';

const unit = { db_id: 2, unit: 'Vỉ', price: 12_000, stock_quantity: 14, store_stock_quantity: 9 };

const product = {
  id: 2,
  name: 'Ibuprofen 400mg',
  erp_sku: 'P00002',
  productDisplay: { pog_code: 'POG-3', shelf_row: 2, shelf_column: 5, facing: 3 },
  warehouse_location_code: null,
  variants: [unit],
};

/** Written down today, so that it can still be corrected. */
const nearDateItem = {
  id: 'StoreNearDateItem-1',
  db_id: 1,
  check_time: dayjs().format('YYYY-MM-DD HH:mm:ss'),
  quantity: 12,
  expired_date: '2027-02-15',
  batch_number: 'LO270215',
  productVariant: { db_id: 5, sku: 'P00002', unit: 'Vỉ', product: { name: 'Ibuprofen 400mg', images: null } },
};

export const productExamples: RouteExamples<ProductRoutes> = {
  ProductScanScreen: { type: 'product' },
  SearchProductInfoScreen: { type: 'product' },
  ProductDetailScanNew: { appProductStock: product },
  ProductDetailNew: { appProductStock: { ...product, productVariants: [unit] } },
  ProductDetailByCodeScreen: { sku: 'P00002' },
  NearDateItemFormScreen: { storeNearDateItem: [nearDateItem] },
  NearDateItemEditScreen: { item: nearDateItem },
  SCAN_PRODUCT_NEAR_STORE_SCREEN: { selectedProduct: () => {} },
  SEARCH_PRODUCT_NEAR_STORE_SCREEN: { selectedProduct: () => {} },
  PRODUCT_REPLACEMENT_SCREEN: { appProductStock: product },
  SEARCH_PRODUCT_REPLACEMENT_SCREEN: { onSelectProduct: () => {} },
};
