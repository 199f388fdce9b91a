import type { RouteTable } from '@/navigation/ScreenLoader';

import type { Tote, ToteInfoParams } from './handover/ToteInfoParams';

export interface ToteRoutes {
  TabBarcodeWHScreen: undefined;
  TAB_BARCODE_TRANSPOSTER_SCREEN: undefined;
  SCAN_DRIVER_CODE_SCREEN: { storeTotesScaned: (plate: string) => void };
  TOTE_INFO: { data: ToteInfoParams };
  ToteViewList: { data: readonly Tote[] };
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends ToteRoutes {}
}

export const toteRoutes: RouteTable<ToteRoutes> = {
  TabBarcodeWHScreen: async () => (await import('./warehouse/TabBarcodeWHScreen')).TabBarcodeWHScreen,
  TAB_BARCODE_TRANSPOSTER_SCREEN: async () =>
    (await import('./store/TabBarcodeTransposterScreen')).TabBarcodeTransposterScreen,
  SCAN_DRIVER_CODE_SCREEN: async () => (await import('./handover/ScanDriverCodeScreen')).ScanDriverCodeScreen,
  TOTE_INFO: async () => (await import('./handover/ToteInfoScreen')).ToteInfoScreen,
  ToteViewList: async () => (await import('./handover/ToteViewList')).ToteViewList,
};
