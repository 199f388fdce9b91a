import type { RouteTable } from '@/navigation/ScreenLoader';
import type { LibraryPhoto } from '@/platform/photoLibrary';

import type { BarcodeRead } from './BarcodeRead';
import type { PickedImage } from './PickedImage';

export interface MediaRoutes {
  QRScanScreen: { onScanQRCode: (read: BarcodeRead) => void };
  ReceiptScanScreen: { onScanReceipt: (result: { sku: string }) => void; type?: string };
  PRODUCT_SCAN_REPORT_OOS: { onScanProduct: (code: string) => void };
  CashCamera: { onSelectImage: (image: PickedImage) => void };
  MyCamera: { onSelectImage: (image: PickedImage) => void };
  ImageBrowser: { onPickImage?: (photo: LibraryPhoto) => void } | undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends MediaRoutes {}
}

export const mediaRoutes: RouteTable<MediaRoutes> = {
  ReceiptScanScreen: async () => (await import('./ReceiptScanScreen')).ReceiptScanScreen,
  PRODUCT_SCAN_REPORT_OOS: async () => (await import('./ProductCodeScreen')).ProductCodeScreen,
  CashCamera: async () => (await import('./CashCamera')).CashCamera,
  MyCamera: async () => (await import('./MyCamera')).MyCamera,

  // Nothing opens these.
  QRScanScreen: async () => (await import('./QRScanScreen')).QRScanScreen,
  ImageBrowser: async () => (await import('./ImageBrowser')).ImageBrowser,
};
