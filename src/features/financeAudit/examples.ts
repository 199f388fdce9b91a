import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { AuditedProduct } from './AuditedProduct';
import type { AuditSession } from './AuditSession';
import type { Region } from './regions';
import type { FinanceAuditRoutes } from './routes';

const currentInfoDb: AuditSession = {
  db_id: 1,
  status: 'Processing',
  couchdb_db_name: 'finance_audit_hcm001',
  store: { db_id: 101, code: 'HCM001', address: '27 Lê Lợi' },
};

const infoRegion: Region = {
  id: 'FinanceRegion-1',
  db_id: 1,
  name: 'Quầy thuốc kê đơn',
  scanner_name: 'Nguyễn Thị Thu Hà',
  created_at: 1_766_365_200,
  status: 1,
  quantity: 5,
  confirmer_id: null,
  product_ids: [1, 2, 3, 4, 5].map((id) => `FinanceProduct-${id}`),
};

const productInfo: AuditedProduct = {
  id: 'FinanceProduct-1',
  created_at: 1_766_365_200,
  erp_name: 'Paracetamol 500mg',
  erp_sku: 'P00001',
  image: null,
  productVariants: [
    { db_id: 1, unit: 'Hộp' },
    { db_id: 2, unit: 'Vỉ' },
  ],
  count_quantity: [
    { unit: 'Hộp', quantity: 12 },
    { unit: 'Vỉ', quantity: 3 },
  ],
  status: 1,
  note_check: 'Đếm lại hàng ở ngăn dưới',
  tracking_ids: [1, 2, 3, 4, 5, 6].map((id) => `FinanceScan-${id}`),
};

export const usedBy = 'storeManager';

export const financeAuditExamples: RouteExamples<FinanceAuditRoutes> = {
  ListRegionAuditScreen: { currentInfoDb },
  ListProductInRegionScreen: { infoRegion, currentInfoDb },
  DetailAuditProductScreen: { productInfo, currentInfoDb },
};
