import { atStore } from '@/components/stores/atStore';
import type { RouteTable, ScreenLoader } from '@/navigation/ScreenLoader';

import type { CodedPlaceParams } from './codes/TabPOSMScreen';
import type { NewMaterialParams } from './newImage/CreateImagePOSMScreen';
import type { PlaceRequestParams } from './places/CreateMaintainRequestScreen';
import type { ScannedPlaceParams } from './places/TabPOSMNewScreen';

export interface PosmRoutes {
  SCAN_QR_CODE_POSM_NEW_SCREEN: undefined;
  TAB_POSM_NEW_SCREEN: ScannedPlaceParams;
  CREATE_MAINTAIN_REQUEST_CREEN: PlaceRequestParams;
  ScanQrCodePosmScreen: undefined;
  TAB_POSM_SCREEN: CodedPlaceParams;
  PositionPOSMScreen: CodedPlaceParams;
  ImageslPOSMScreen: CodedPlaceParams;
  SCAN_QR_CODE_POSM_POSITION_SCREEN: undefined;
  CREATE_IMAGE_POSM_SCREEN: NewMaterialParams;
  ScanCodeAdvertisingScreen: undefined;
  AdvertisingScreen: { code: string };
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends PosmRoutes {}
}

const codedPlace: ScreenLoader = async () => (await import('./codes/TabPOSMScreen')).TabPOSMScreen;

export const posmRoutes: RouteTable<PosmRoutes> = {
  SCAN_QR_CODE_POSM_NEW_SCREEN: atStore(
    async () => (await import('./places/ScanQrCodePosmNewScreen')).ScanQrCodePosmNewScreen,
  ),
  TAB_POSM_NEW_SCREEN: async () => (await import('./places/TabPOSMNewScreen')).TabPOSMNewScreen,
  CREATE_MAINTAIN_REQUEST_CREEN: async () =>
    (await import('./places/CreateMaintainRequestScreen')).CreateMaintainRequestScreen,
  ScanQrCodePosmScreen: atStore(
    async () => (await import('./codes/ScanQrCodePosmScreen')).ScanQrCodePosmScreen,
  ),
  TAB_POSM_SCREEN: codedPlace,
  SCAN_QR_CODE_POSM_POSITION_SCREEN: atStore(
    async () => (await import('./newImage/ScanQrCodePosmPositionScreen')).ScanQrCodePosmPositionScreen,
  ),
  CREATE_IMAGE_POSM_SCREEN: async () =>
    (await import('./newImage/CreateImagePOSMScreen')).CreateImagePOSMScreen,
  ScanCodeAdvertisingScreen: async () =>
    (await import('./advertising/ScanCodeAdvertisingScreen')).ScanCodeAdvertisingScreen,
  AdvertisingScreen: async () => (await import('./advertising/AdvertisingScreen')).AdvertisingScreen,

  // Nothing opens these.
  PositionPOSMScreen: codedPlace,
  ImageslPOSMScreen: codedPlace,
};
