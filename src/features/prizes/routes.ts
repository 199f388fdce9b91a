import type { RouteTable } from '@/navigation/ScreenLoader';

export interface PrizeRoutes {
  GiftScreen: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends PrizeRoutes {}
}

export const prizeRoutes: RouteTable<PrizeRoutes> = {
  GiftScreen: async () => (await import('./GiftScreen')).GiftScreen,
};
