import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { DriverSearchParams } from './drivers/SearchAllDriverScreen';
import type { SlipFilterParams } from './filter/SlipFilterScreen';
import type { SlipStoresParams } from './lists/ExportChildScreen';
import type { SlipFormParams } from './wizard/CreateExportWHScreen';

export interface SlipRoutes {
  ListExportWHTabScreen: undefined;
  ImportWHScreen: undefined;
  ExportChildScreen: SlipStoresParams;
  CreateExportWHScreen: SlipFormParams | undefined;
  FilterExportWHScreen: SlipFilterParams;
  FilterImportWHScreen: SlipFilterParams;
  SearchAllDriverScreen: DriverSearchParams;
  SendProblemExportScreen: undefined;
  StoreSearchSampleScreen: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends SlipRoutes {}
}

const filter = async () => (await import('./filter/SlipFilterScreen')).SlipFilterScreen;

export const slipRoutes: RouteTable<SlipRoutes> = {
  ListExportWHTabScreen: atStore(
    async () => (await import('./lists/ListExportWHTabScreen')).ListExportWHTabScreen,
  ),
  ImportWHScreen: atStore(async () => (await import('./lists/ImportWHScreen')).ImportWHScreen),
  ExportChildScreen: async () => (await import('./lists/ExportChildScreen')).ExportChildScreen,
  CreateExportWHScreen: async () => (await import('./wizard/CreateExportWHScreen')).CreateExportWHScreen,
  FilterExportWHScreen: filter,
  FilterImportWHScreen: filter,
  SearchAllDriverScreen: async () => (await import('./drivers/SearchAllDriverScreen')).SearchAllDriverScreen,

  // Nothing opens these.
  SendProblemExportScreen: async () =>
    (await import('./samples/SendProblemExportScreen')).SendProblemExportScreen,
  StoreSearchSampleScreen: async () =>
    (await import('./samples/StoreSearchSampleScreen')).StoreSearchSampleScreen,
};
