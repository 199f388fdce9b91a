import type { RouteTable } from '@/app/ScreenLoader';

import type { StoreListParams } from './stores/StoreList';

export interface AccountRoutes {
  Login: undefined;
  StoreList: StoreListParams;
}

export const accountRoutes: RouteTable<AccountRoutes> = {
  Login: async () => (await import('./signIn/LoginScreen')).LoginScreen,
  StoreList: async () => (await import('./stores/StoreList')).StoreList,
};
