/*
 * Ties the names of the two competitor screens to their parameters and to the code that draws
 * them. Each screen is imported when its loader is called, not at the start.
 */
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { CompetitorFormParams } from './CompetitorStoreCreateScreen';

export interface CompetitorRoutes {
  COMPETITOR_STORE_LIST_SCREEN: undefined;
  COMPETITOR_STORE_CREATE_SCREEN: CompetitorFormParams;
}

/**
 * Merges these routes into the app's own table of parameters; it is for types alone and does
 * nothing at run time.
 */
declare module '@/store/nav/RouteParams' {
  interface RouteParams extends CompetitorRoutes {}
}

export const competitorRoutes: RouteTable<CompetitorRoutes> = {
  COMPETITOR_STORE_LIST_SCREEN: async () =>
    (await import('./CompetitorStoreListScreen')).CompetitorStoreListScreen,
  COMPETITOR_STORE_CREATE_SCREEN: async () =>
    (await import('./CompetitorStoreCreateScreen')).CompetitorStoreCreateScreen,
};
