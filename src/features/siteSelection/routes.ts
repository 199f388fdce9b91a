import type { RouteTable } from '@/navigation/ScreenLoader';

import type { SiteDetailParams } from './detail/SiteDetailScreen';
import type { SiteFormParams } from './form/SiteCreateScreen';
import type { SiteFilterParams } from './list/SiteFilterScreen';
import type { SiteScoringParams } from './scoring/SiteScoringScreen';

export interface SiteSelectionRoutes {
  SITE_NEW_LIST_SCREEN: undefined;
  FILTER_STATUS_LOCATION: SiteFilterParams;
  SITE_CREATE_SCREEN: SiteFormParams;
  SITE_DETAIL_SCREEN: SiteDetailParams;
  SITE_SCORING_SCREEN: SiteScoringParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends SiteSelectionRoutes {}
}

export const siteSelectionRoutes: RouteTable<SiteSelectionRoutes> = {
  SITE_NEW_LIST_SCREEN: async () => (await import('./list/SiteNewListScreen')).SiteNewListScreen,
  FILTER_STATUS_LOCATION: async () => (await import('./list/SiteFilterScreen')).SiteFilterScreen,
  SITE_CREATE_SCREEN: async () => (await import('./form/SiteCreateScreen')).SiteCreateScreen,
  SITE_DETAIL_SCREEN: async () => (await import('./detail/SiteDetailScreen')).SiteDetailScreen,
  SITE_SCORING_SCREEN: async () => (await import('./scoring/SiteScoringScreen')).SiteScoringScreen,
};
