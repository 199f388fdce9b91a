import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { CampaignRoutes } from './routes';

export const campaignExamples: RouteExamples<CampaignRoutes> = {
  DETAIL_CAMPAIN_SCREEN: { uid: 'campaign-1' },
};
