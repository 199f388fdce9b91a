import type { RouteTable } from '@/app/ScreenLoader';

export interface HomeRoutes {
  Home: undefined;
}

export const homeRoutes: RouteTable<HomeRoutes> = {
  Home: async () => (await import('./HomeScreen')).HomeScreen,
};
