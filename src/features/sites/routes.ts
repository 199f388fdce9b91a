import type { RouteTable } from '@/navigation/ScreenLoader';

import type { FindLocationParams } from './map/FindLocationMapScreen';
import type { AreaListParams } from './map/SiteAreaListScreen';

export interface SiteRoutes {
  FIND_LOCATION_MAP_SCREEN: FindLocationParams;
  SiteAreaListScreen: AreaListParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends SiteRoutes {}
}

export const siteRoutes: RouteTable<SiteRoutes> = {
  FIND_LOCATION_MAP_SCREEN: async () => (await import('./map/FindLocationMapScreen')).FindLocationMapScreen,
  SiteAreaListScreen: async () => (await import('./map/SiteAreaListScreen')).SiteAreaListScreen,
};
