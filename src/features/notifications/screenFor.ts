import type { ScreenRequest } from '@/store/nav/navSlice';

import type { AppNotification } from './AppNotification';

/** Pushes and the notification service may send the number as a text; the main service doesn't. */
export function actionTypeOf({ source, action }: AppNotification): number {
  const type = action?.action_type;
  return source === 'graphql' && typeof type !== 'number' ? NaN : Number.parseInt(String(type), 10);
}

const onlyId = ({ action }: AppNotification) => ({ db_id: action?.action_id });
const withSource = ({ action, id, notification_id }: AppNotification) => ({
  db_id: action?.action_id,
  id,
  notification_id,
});
const ticket = ({ action }: AppNotification) => ({ item: { id: action?.action_id } });

/** By action type, the screen of what a notification is about. */
const screens: Record<number, (notification: AppNotification) => ScreenRequest | undefined> = {
  1: ({ source, isRead, id, notification_id }) =>
    isRead || source === 'push'
      ? { screenName: 'WorkingShiftTab' }
      : { screenName: 'WorkingShiftTab', id, notification_id },
  // The main service knows requests of the older kind.
  2: (about) =>
    about.source === 'graphql'
      ? { screenName: 'RequestDetail', ...withSource(about) }
      : { screenName: 'STORE_MAINTAIN_DETAIL_NEW_SCREEN', ...ticket(about) },
  3: (about) => ({ screenName: 'ManageDayOffDetailScreen', ...withSource(about) }),
  4: (about) => ({ screenName: 'DayOffDetailScreen', ...withSource(about) }),
  8: (about) =>
    about.source === 'push' ? undefined : { screenName: 'WHRequestDetail', ...withSource(about) },
  10: (about) => ({ screenName: 'DetailWorkingShiftManagerScreen', ...onlyId(about) }),
  11: (about) => ({ screenName: 'DetailWorkingShiftScreen', ...onlyId(about) }),
  12: (about) => ({ screenName: 'DetailTrainingRegisterScreen', ...onlyId(about) }),
  14: (about) => ({ screenName: 'BI_DETAIL_REQUEST_SCREEN', ...onlyId(about) }),
  16: (about) =>
    about.source === 'graphql'
      ? { screenName: 'HotlineRequestDetail', ...withSource(about) }
      : { screenName: 'HOTLINE_REQUEST_DETAIL_NEW_SCREEN', ...ticket(about) },
};

/** Where a notification leads; undefined for one that is only to be read. */
export function screenFor(notification: AppNotification): ScreenRequest | undefined {
  const { source, title, action } = notification;
  const screen = screens[actionTypeOf(notification)]?.(notification);
  if (screen || source !== 'graphql') return screen;
  if (action?.action_url) return { screenName: 'NotificationWebViewScreen', title, uri: action.action_url };
  if (action?.content_html) {
    return { screenName: 'NotificationWebViewScreen', title, html: action.content_html };
  }
  return undefined;
}
