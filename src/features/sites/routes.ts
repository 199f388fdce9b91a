import type { RouteTable } from '@/navigation/ScreenLoader';

import type { FindLocationParams } from './map/FindLocationMapScreen';
import type { AreaListParams } from './map/SiteAreaListScreen';
import type { ConfirmPositionParams } from './map/SiteConfirmPositionScreen';
import type { EditPositionParams } from './map/SiteEditPositionScreen';
import type { SiteFaqParams } from './referral/FaqDetailScreen';
import type { ReferralFormParams } from './referral/ReferralSiteCreateScreen';
import type { ReferralDetailParams } from './referral/ReferralSiteDetailScreen';
import type { ReferralFilterParams } from './referral/ReferralSiteFilterScreen';
import type { FullPhotoParams } from './referral/ViewFullPhotoSite';
import type { SearchSiteParams } from './storeSites/SearchSiteScreen';
import type { SiteListParams } from './storeSites/SiteListScreen';
import type { MoreDetailParams } from './storeSites/SiteMoreDetailScreen';

export interface SiteRoutes {
  FIND_LOCATION_MAP_SCREEN: FindLocationParams;
  SiteAreaListScreen: AreaListParams;
  SiteConfirmPositionScreen: ConfirmPositionParams;
  SiteEditPositionScreen: EditPositionParams;

  SiteMapScreen: undefined;
  ReferralSiteCreateScreen: ReferralFormParams;
  ReferralSiteDetailScreen: ReferralDetailParams;
  ReferralSiteFilterScreen: ReferralFilterParams;
  ViewFullPhotoSite: FullPhotoParams;
  FaqDetailScreen: SiteFaqParams;

  SiteListScreen: SiteListParams | undefined;
  SearchSiteScreen: SearchSiteParams;
  SiteMoreDetailScreen: MoreDetailParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends SiteRoutes {}
}

export const siteRoutes: RouteTable<SiteRoutes> = {
  FIND_LOCATION_MAP_SCREEN: async () => (await import('./map/FindLocationMapScreen')).FindLocationMapScreen,
  SiteAreaListScreen: async () => (await import('./map/SiteAreaListScreen')).SiteAreaListScreen,
  SiteConfirmPositionScreen: async () =>
    (await import('./map/SiteConfirmPositionScreen')).SiteConfirmPositionScreen,
  SiteEditPositionScreen: async () => (await import('./map/SiteEditPositionScreen')).SiteEditPositionScreen,

  SiteMapScreen: async () => (await import('./referral/SiteMapScreen')).SiteMapScreen,
  ReferralSiteCreateScreen: async () =>
    (await import('./referral/ReferralSiteCreateScreen')).ReferralSiteCreateScreen,
  ReferralSiteDetailScreen: async () =>
    (await import('./referral/ReferralSiteDetailScreen')).ReferralSiteDetailScreen,
  ReferralSiteFilterScreen: async () =>
    (await import('./referral/ReferralSiteFilterScreen')).ReferralSiteFilterScreen,
  ViewFullPhotoSite: async () => (await import('./referral/ViewFullPhotoSite')).ViewFullPhotoSite,
  FaqDetailScreen: async () => (await import('./referral/FaqDetailScreen')).FaqDetailScreen,

  // Nothing opens these.
  SiteListScreen: async () => (await import('./storeSites/SiteListScreen')).SiteListScreen,
  SearchSiteScreen: async () => (await import('./storeSites/SearchSiteScreen')).SearchSiteScreen,
  SiteMoreDetailScreen: async () => (await import('./storeSites/SiteMoreDetailScreen')).SiteMoreDetailScreen,
};
