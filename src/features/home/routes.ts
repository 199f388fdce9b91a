import type { RouteTable } from '@/navigation/ScreenLoader';

import type { ListModuleParams } from './catalogue/ListModuleScreen';
import type { SearchModuleParams } from './catalogue/SearchModuleScreen';
import type { StoreListHomeParams } from './store/StoreListHomeScreen';

export interface HomeRoutes {
  Home: undefined;
  ListModuleScreen: ListModuleParams;
  SearchModuleScreen: SearchModuleParams;
  STORE_LIST_HOME_SCREEN: StoreListHomeParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends HomeRoutes {}
}

export const homeRoutes: RouteTable<HomeRoutes> = {
  Home: async () => (await import('./HomeScreen')).HomeScreen,
  ListModuleScreen: async () => (await import('./catalogue/ListModuleScreen')).ListModuleScreen,
  SearchModuleScreen: async () => (await import('./catalogue/SearchModuleScreen')).SearchModuleScreen,
  STORE_LIST_HOME_SCREEN: async () => (await import('./store/StoreListHomeScreen')).StoreListHomeScreen,
};
