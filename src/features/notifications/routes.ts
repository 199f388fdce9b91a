import type { RouteTable } from '@/navigation/ScreenLoader';

import type { NotificationContentParams } from './NotificationContentScreen';
import type { NotificationWebViewParams } from './NotificationWebViewScreen';

export interface NotificationRoutes {
  NOTIFICATION_NEW_SCREEN: undefined;
  NotificationScreen: undefined;
  NotificationContentScreen: NotificationContentParams;
  NotificationWebViewScreen: NotificationWebViewParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends NotificationRoutes {}
}

export const notificationRoutes: RouteTable<NotificationRoutes> = {
  NOTIFICATION_NEW_SCREEN: async () => (await import('./BellScreen')).BellScreen,
  NotificationWebViewScreen: async () =>
    (await import('./NotificationWebViewScreen')).NotificationWebViewScreen,

  // Nothing opens these.
  NotificationScreen: async () => (await import('./NotificationScreen')).NotificationScreen,
  NotificationContentScreen: async () =>
    (await import('./NotificationContentScreen')).NotificationContentScreen,
};
