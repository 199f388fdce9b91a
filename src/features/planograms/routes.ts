import type { RouteTable } from '@/navigation/ScreenLoader';

export interface PlanogramRoutes {
  POG_SCREEN: undefined;
  // Nothing in the app leads to this one yet.
  PogNewScreen: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends PlanogramRoutes {}
}

export const planogramRoutes: RouteTable<PlanogramRoutes> = {
  POG_SCREEN: async () => (await import('./PogScreen')).PogScreen,

  // Nothing opens this one.
  PogNewScreen: async () => (await import('./PogNewScreen')).PogNewScreen,
};
