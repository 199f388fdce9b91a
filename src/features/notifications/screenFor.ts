import type { ScreenRequest } from '@/store/nav/navActions';

import type { AppNotification } from './AppNotification';

/** Pushes and the notification service may send the number as a text; the main service doesn't. */
export function actionTypeOf({ source, action }: AppNotification): number {
  const type = action?.action_type;
  return source === 'graphql' && typeof type !== 'number' ? NaN : Number.parseInt(String(type), 10);
}

/** The record that a notification is about; senders write its id as a number or as a text. */
function recordIdOf({ action }: AppNotification): number | undefined {
  const id = Number(action?.action_id ?? NaN);
  return Number.isInteger(id) && id > 0 ? id : undefined;
}

const withSource = (db_id: number, { id, notification_id }: AppNotification) => ({
  db_id,
  id,
  notification_id,
});

const TIME_KEEPING = 1;

/** Time-keeping learns which notification led to it, while that is unread. */
const timeKeeping = ({ source, isRead, id, notification_id }: AppNotification): ScreenRequest => ({
  screenName: 'WorkingShiftTab',
  ...(!isRead && source !== 'push' && { id, notification_id }),
});

/** By action type, the screen that shows a record. */
const screens: Record<number, (id: number, about: AppNotification) => ScreenRequest | undefined> = {
  // The main service knows requests of the older kind.
  2: (id, about) =>
    about.source === 'graphql'
      ? { screenName: 'RequestDetail', ...withSource(id, about) }
      : { screenName: 'STORE_MAINTAIN_DETAIL_NEW_SCREEN', item: { id } },
  3: (id, about) => ({ screenName: 'ManageDayOffDetailScreen', ...withSource(id, about) }),
  4: (id, about) => ({ screenName: 'DayOffDetailScreen', ...withSource(id, about) }),
  8: (id, about) => ({ screenName: 'WHRequestDetail', ...withSource(id, about) }),
  10: (db_id) => ({ screenName: 'DetailWorkingShiftManagerScreen', db_id }),
  11: (db_id) => ({ screenName: 'DetailWorkingShiftScreen', db_id }),
  12: (db_id) => ({ screenName: 'DetailTrainingRegisterScreen', db_id }),
  14: (db_id) => ({ screenName: 'BI_DETAIL_REQUEST_SCREEN', db_id }),
  16: (id, about) =>
    about.source === 'graphql'
      ? { screenName: 'HotlineRequestDetail', ...withSource(id, about) }
      : { screenName: 'HOTLINE_REQUEST_DETAIL_NEW_SCREEN', item: { id } },
};

/** Where a notification leads; undefined for one that is only to be read, or that names no record. */
export function screenFor(notification: AppNotification): ScreenRequest | undefined {
  const type = actionTypeOf(notification);
  if (type === TIME_KEEPING) return timeKeeping(notification);
  const id = recordIdOf(notification);
  const screen = id && screens[type]?.(id, notification);
  const { source, title, action } = notification;
  if (screen || source !== 'graphql') return screen || undefined;
  if (action?.action_url) return { screenName: 'NotificationWebViewScreen', title, uri: action.action_url };
  if (action?.content_html) {
    return { screenName: 'NotificationWebViewScreen', title, html: action.content_html };
  }
  return undefined;
}
