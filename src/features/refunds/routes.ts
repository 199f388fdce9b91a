import type { RouteTable } from '@/navigation/ScreenLoader';

export interface RefundRoutes {
  MARKETING_REFUND_SCREEN: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends RefundRoutes {}
}

export const refundRoutes: RouteTable<RefundRoutes> = {
  MARKETING_REFUND_SCREEN: async () => (await import('./MarketingRefundScreen')).MarketingRefundScreen,
};
