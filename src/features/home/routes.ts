import type { RouteTable } from '@/navigation/ScreenLoader';

import type { FavouritesParams } from './catalogue/FavouritesScreen';
import type { StoreListHomeParams } from './store/StoreListHomeScreen';

export interface HomeRoutes {
  Home: undefined;
  ListModuleScreen: undefined;
  SearchModuleScreen: FavouritesParams;
  STORE_LIST_HOME_SCREEN: StoreListHomeParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends HomeRoutes {}
}

export const homeRoutes: RouteTable<HomeRoutes> = {
  Home: async () => (await import('./HomeScreen')).HomeScreen,
  ListModuleScreen: async () => (await import('./catalogue/CatalogueScreen')).CatalogueScreen,
  SearchModuleScreen: async () => (await import('./catalogue/FavouritesScreen')).FavouritesScreen,
  STORE_LIST_HOME_SCREEN: async () => (await import('./store/StoreListHomeScreen')).StoreListHomeScreen,
};
