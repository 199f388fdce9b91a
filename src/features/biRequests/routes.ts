/*
 * Names the BI request screens with their parameters and loads each screen's module when its
 * loader is called.
 */
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { BiRequestParams } from './BIDetailRequestScreen';
import type { NewBiRequestParams } from './BISendRequestScreen';

export interface BiRequestRoutes {
  BI_LIST_REQUEST_SCREEN: undefined;
  /**
   * May be opened without parameters; then nobody is told when a request was sent.
   */
  BI_SEND_REQUEST_SCREEN: NewBiRequestParams | undefined;
  BI_DETAIL_REQUEST_SCREEN: BiRequestParams;
}

/**
 * Merged into the shared RouteParams, so that navigation to these screens is type-checked.
 */
declare module '@/store/nav/RouteParams' {
  interface RouteParams extends BiRequestRoutes {}
}

export const biRequestRoutes: RouteTable<BiRequestRoutes> = {
  BI_LIST_REQUEST_SCREEN: async () => (await import('./BIListRequestScreen')).BIListRequestScreen,
  BI_SEND_REQUEST_SCREEN: async () => (await import('./BISendRequestScreen')).BISendRequestScreen,
  BI_DETAIL_REQUEST_SCREEN: async () => (await import('./BIDetailRequestScreen')).BIDetailRequestScreen,
};
