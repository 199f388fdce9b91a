import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { GiftExchangeParams } from './exchange/GiftExchangeDetailScreen';
import type { GiftCodeParams } from './exchange/ScanOtpScreen';
import type { ExchangeParams } from './GiftHistoryDetailScreen';
import type { CustomerSearchParams } from './search/GiftExchangeSearchResultScreen';

export interface GiftRoutes {
  GiftExchangeTabScreen: undefined;
  GiftExchangeSearchResultScreen: CustomerSearchParams | undefined;
  GiftExchangeDetailScreen: GiftExchangeParams;
  SCAN_OTP_SCREEN: GiftCodeParams;
  GiftHistoryDetailScreen: ExchangeParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends GiftRoutes {}
}

export const giftRoutes: RouteTable<GiftRoutes> = {
  GiftExchangeTabScreen: atStore(
    async () => (await import('./entry/GiftExchangeTabScreen')).GiftExchangeTabScreen,
  ),
  GiftExchangeSearchResultScreen: async () =>
    (await import('./search/GiftExchangeSearchResultScreen')).GiftExchangeSearchResultScreen,
  GiftExchangeDetailScreen: async () =>
    (await import('./exchange/GiftExchangeDetailScreen')).GiftExchangeDetailScreen,
  SCAN_OTP_SCREEN: async () => (await import('./exchange/ScanOtpScreen')).ScanOtpScreen,
  GiftHistoryDetailScreen: async () => (await import('./GiftHistoryDetailScreen')).GiftHistoryDetailScreen,
};
