import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { MediaRoutes } from './routes';

export const mediaExamples: RouteExamples<MediaRoutes> = {
  QRScanScreen: { onScanQRCode: () => {} },
  ReceiptScanScreen: { onScanReceipt: () => {} },
  PRODUCT_SCAN_REPORT_OOS: { onScanProduct: () => {} },
  CashCamera: { onSelectImage: () => {} },
  MyCamera: { onSelectImage: () => {} },
};
