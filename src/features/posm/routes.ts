import type { RouteTable } from '@/navigation/ScreenLoader';

import type { PlaceRequestParams } from './places/CreateMaintainRequestScreen';
import type { ScannedPlaceParams } from './places/TabPOSMNewScreen';

export interface PosmRoutes {
  SCAN_QR_CODE_POSM_NEW_SCREEN: undefined;
  TAB_POSM_NEW_SCREEN: ScannedPlaceParams;
  CREATE_MAINTAIN_REQUEST_CREEN: PlaceRequestParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends PosmRoutes {}
}

export const posmRoutes: RouteTable<PosmRoutes> = {
  SCAN_QR_CODE_POSM_NEW_SCREEN: async () =>
    (await import('./places/ScanQrCodePosmNewScreen')).ScanQrCodePosmNewScreen,
  TAB_POSM_NEW_SCREEN: async () => (await import('./places/TabPOSMNewScreen')).TabPOSMNewScreen,
  CREATE_MAINTAIN_REQUEST_CREEN: async () =>
    (await import('./places/CreateMaintainRequestScreen')).CreateMaintainRequestScreen,
};
