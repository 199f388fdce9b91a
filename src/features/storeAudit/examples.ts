/*
 * Supplies sample params for the store audit's routes. They are built from one employee, one audit
 * and one product, so that the screens fit together, and four of the routes share the same data.
 */
import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { StoreAuditRoutes } from './routes';
import { ALL_PRODUCTS, NO_FILTER } from './shared/AuditFilter';
import { StoreAuditItemUtils, type ProductOfStore } from './shared/StoreAuditItemUtils';

const employee = { id: 'User-1', db_id: 1, name: 'Nguyễn Thị Thu Hà', employee_id: '10001' };

const audit = {
  id: 'StoreAudit-1',
  db_id: 1,
  code: 'KK261219-HCM001',
  start_time: '2026-12-19',
  end_time: '2026-12-25',
  storeAuditUsers: [{ user: employee }],
};

/**
 * The result stands here twice, at the top and in lastResult; keep status and difference the same
 * in both.
 */
const product: ProductOfStore = {
  store: { db_id: 1, code: 'HCM001' },
  id: 'StoreAuditProduct-5002',
  db_id: 5002,
  product_id: 2,
  status: 1,
  difference_quantity: 10,
  name: 'Ibuprofen 400mg',
  images: null,
  erp_sku: 'P00002',
  unit: { web_name: 'Viên' },
  productVariants: [
    { db_id: 4, unit: 'Hộp' },
    { db_id: 5, unit: 'Vỉ' },
  ],
  lastResult: {
    status: 1,
    difference_quantity: 10,
    audit_time: '2026-12-21 10:24:00',
    audit_user: employee,
    storeAuditItemUnits: [],
  },
};
/**
 * Derived from the product, because the count entry needs units to fill in and lastResult holds
 * none.
 */
const data = StoreAuditItemUtils.mapProductVariantWithQualityIsZero(product);

/**
 * The filter is given a group, since AuditFilterScreen shows its group section only if there is
 * one.
 */
export const storeAuditExamples: RouteExamples<StoreAuditRoutes> = {
  PRODUCT_CHECK_SUM_EDIT_SCREEN: { data },
  PRODUCT_CHECK_SUM_DETAIL_SCREEN: { data },
  FILTER_CHECK_SUM_SCREEN: { audit, filter: { ...NO_FILTER, group: ALL_PRODUCTS }, onFilter: () => {} },
  PRODUCT_CHECK_INVENTORY_SCREEN: { item: audit },
  HISTORY_SCAN_OF_PRODUCT_SCREEN: { productId: 2 },
  PRODUCT_DETAIL_ADMIN_SCREEN: { data },
  PRODUCT_DETAIL_ADMIN_EDIT_SCREEN: { data },
};

export const usedBy = 'storeManager';
