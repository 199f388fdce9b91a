import type { RouteTable } from '@/navigation/ScreenLoader';

import type { CampaignDetailParams } from './DetailCampainScreen';

export interface CampaignRoutes {
  CAMPAIN_SCREEN: undefined;
  DETAIL_CAMPAIN_SCREEN: CampaignDetailParams;
  CHECK_LIST_SCREEN: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends CampaignRoutes {}
}

export const campaignRoutes: RouteTable<CampaignRoutes> = {
  CAMPAIN_SCREEN: async () => (await import('./CampainScreen')).CampainScreen,
  DETAIL_CAMPAIN_SCREEN: async () => (await import('./DetailCampainScreen')).DetailCampainScreen,
  CHECK_LIST_SCREEN: async () => (await import('./daily/CheckListScreen')).CheckListScreen,
};
