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

export const productExamples: RouteExamples<ProductRoutes> = {
  ProductScanScreen: { type: 'product' },
  ProductDetailScanNew: { appProductStock: product },
  ProductDetailNew: { appProductStock: { ...product, productVariants: [unit] } },
};
