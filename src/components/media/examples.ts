import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { MediaRoutes } from './routes';

export const mediaExamples: RouteExamples<MediaRoutes> = {
  QRScanScreen: { onScanQRCode: () => {} },
  ReceiptScanScreen: { onScanReceipt: () => {} },
  CashCamera: { onSelectImage: () => {} },
  MyCamera: { onSelectImage: () => {} },
};
