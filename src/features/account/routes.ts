import type { StoreSearchParams } from '@/components/stores/StoreCodeSearch';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { EmailCodeParams } from './emailCheck/EmailCodeScreen';
import type { StoreListParams } from './stores/StorePicker';

export interface AccountRoutes {
  Login: undefined;
  RegisterScreen: undefined;
  StoreList: StoreListParams;
  SearchStoreSimpleScreen: StoreSearchParams;
  ProfileScreen: undefined;
  ChangePasswordScreen: undefined;
  DocumentEmployeeScreen: undefined;
  PlaceholderScreen: undefined;
  // Nothing in the app leads to these yet.
  StoreListPog: StoreListParams;
  UPDATE_PASS_NOT_LOGIN_SCREEN: undefined;
  InforPopupScreen: undefined;
  OPT_POPUP_SCREEN: EmailCodeParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends AccountRoutes {}
}

export const accountRoutes: RouteTable<AccountRoutes> = {
  Login: async () => (await import('./signIn/LoginScreen')).LoginScreen,
  RegisterScreen: async () => (await import('./signIn/RegisterScreen')).RegisterScreen,
  StoreList: async () => (await import('./stores/StoreListScreen')).StoreListScreen,
  SearchStoreSimpleScreen: async () =>
    (await import('./stores/SearchStoreSimpleScreen')).SearchStoreSimpleScreen,
  ProfileScreen: async () => (await import('./profile/ProfileScreen')).ProfileScreen,
  ChangePasswordScreen: async () => (await import('./password/ChangePasswordScreen')).ChangePasswordScreen,
  DocumentEmployeeScreen: async () =>
    (await import('./documents/DocumentEmployeeScreen')).DocumentEmployeeScreen,
  PlaceholderScreen: async () => (await import('./PlaceholderScreen')).PlaceholderScreen,

  // Nothing opens these.
  StoreListPog: async () => (await import('./stores/StoreListPogScreen')).StoreListPogScreen,
  UPDATE_PASS_NOT_LOGIN_SCREEN: async () =>
    (await import('./password/UpdatePassNotLoginScreen')).UpdatePassNotLoginScreen,
  InforPopupScreen: async () => (await import('./emailCheck/EmailCheckScreen')).EmailCheckScreen,
  OPT_POPUP_SCREEN: async () => (await import('./emailCheck/EmailCodeScreen')).EmailCodeScreen,
};
