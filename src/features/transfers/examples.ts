import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { TransferRoutes } from './routes';

export const usedBy = 'storeManager';

const item = {
  transfer_id: 'ITRF240496',
  transfer_status: 'Shipped',
  from: 'HCM001',
  to: 'HCM003',
  created_at: '2026-12-22 08:30:00',
  ship_date: '2026-12-22 14:10:00',
  history_status: [],
  details: [],
  images: ['/pictures/TF.svg'],
};
const product = { name: 'Ibuprofen 400mg', erp_sku: 'P00002' };

export const transferExamples: RouteExamples<TransferRoutes> = {
  LIST_TF_FROM_PRODUCT_SCREEN: { product },
  LIST_TF_FROM_PRODUCT_SCREEN_NEW: { product },
  DetailTFTracking: { item, product },
  DetailTFTrackingScreen: { item, product },
  CONFIRM_TF_TRACKING_SCREEN: { items: [{ ...item, images: null }] },
};
