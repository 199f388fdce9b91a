import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { SiteRoutes } from './routes';

export const siteExamples: RouteExamples<SiteRoutes> = {
  FIND_LOCATION_MAP_SCREEN: { changeLocation: () => {} },
  SiteAreaListScreen: { type: 0, returnDataFromListArea: () => {} },
};
