import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { PosmCampaignParams } from './campaign/PosmCampaignDetailScreen';
import type { CampaignPositionsParams } from './campaign/PosmCampainReportScreen';
import type { DeliveryCampaignParams } from './deliveries/ConfirmDeliveryPosmScreen';
import type { DeliveryParams } from './deliveries/DetailDeliveryPosmScreen';
import type { ChannelParams } from './PosmReportDetailScreen';

export interface PosmReportRoutes {
  POSM_REPORT_SCREEN: undefined;
  DETAIL_REPORT_NEW_SCREEN: ChannelParams;
  PosmCampaignDetailScreen: PosmCampaignParams;
  POSM_CAMPAIN_REPORT_SCREEN: CampaignPositionsParams;
  LIST_DELIVERY_POSM_SCREEN: undefined;
  CONFIRM_DELIVERY_POSM_SCREEN: DeliveryCampaignParams;
  DETAIL_DELIVERY_POSM_SCREEN: DeliveryParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends PosmReportRoutes {}
}

export const posmReportRoutes: RouteTable<PosmReportRoutes> = {
  POSM_REPORT_SCREEN: atStore(async () => (await import('./PosmReportScreen')).PosmReportScreen),
  DETAIL_REPORT_NEW_SCREEN: async () => (await import('./PosmReportDetailScreen')).PosmReportDetailScreen,
  LIST_DELIVERY_POSM_SCREEN: atStore(
    async () => (await import('./deliveries/DeliveryPosmScreen')).DeliveryPosmScreen,
  ),
  CONFIRM_DELIVERY_POSM_SCREEN: atStore(
    async () => (await import('./deliveries/ConfirmDeliveryPosmScreen')).ConfirmDeliveryPosmScreen,
  ),
  DETAIL_DELIVERY_POSM_SCREEN: async () =>
    (await import('./deliveries/DetailDeliveryPosmScreen')).DetailDeliveryPosmScreen,

  // Nothing opens these.
  PosmCampaignDetailScreen: async () =>
    (await import('./campaign/PosmCampaignDetailScreen')).PosmCampaignDetailScreen,
  POSM_CAMPAIN_REPORT_SCREEN: async () =>
    (await import('./campaign/PosmCampainReportScreen')).PosmCampainReportScreen,
};
