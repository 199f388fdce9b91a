import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

export interface PrizeRoutes {
  GiftScreen: undefined;
  CustomerClubScreen: undefined;
  CustomerClubRegisterScreen: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends PrizeRoutes {}
}

export const prizeRoutes: RouteTable<PrizeRoutes> = {
  GiftScreen: atStore(async () => (await import('./GiftScreen')).GiftScreen),

  // Nothing opens these.
  CustomerClubScreen: async () => (await import('./club/CustomerClubScreen')).CustomerClubScreen,
  CustomerClubRegisterScreen: async () =>
    (await import('./club/CustomerClubRegisterScreen')).CustomerClubRegisterScreen,
};
