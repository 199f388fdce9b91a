import type { RouteTable } from '@/app/ScreenLoader';

export interface AccountRoutes {
  Login: undefined;
}

export const accountRoutes: RouteTable<AccountRoutes> = {
  Login: async () => (await import('./signIn/LoginScreen')).LoginScreen,
};
