import dayjs from 'dayjs';

import { dateText } from '@/components/utils/dateText';
import type { PushNotification } from '@/platform/push.types';

import type { AppNotification, NotificationAction } from './AppNotification';

/** What both queries of the main service ask of a notification. */
export interface GraphqlNotification {
  readonly db_id: number;
  readonly notification_id?: string | null;
  readonly title?: string | null;
  readonly content?: string | null;
  readonly data?: string | null;
  readonly pushed_at?: string | null;
  readonly read?: boolean | null;
  readonly icon?: string | null;
  readonly image?: string | null;
}

/** A notification of the notification service. */
export interface NotificationRecord {
  id: string;
  notification_id?: string | null;
  title?: string | null;
  content?: string | null;
  created_at?: string | null;
  attributes?: NotificationAction | null;
  is_read?: boolean | null;
  icon_url?: string | null;
  image_url?: string | null;
}

function readJson<Record extends object>(text: string): Partial<Record> | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value ? value : undefined;
  } catch {
    return undefined;
  }
}

/** The main service writes its texts as JSON in two languages; a text that isn't JSON is shown as it is. */
function readText(text: string | null | undefined) {
  if (!text) return '';
  const languages = readJson<{ en: string; vi: string }>(text);
  return languages ? languages.en || languages.vi || '' : text;
}

const writeDate = (time: string | null | undefined) => dateText(time, 'DD/MM/YYYY HH:mm');

export const readGraphqlNotification = (record: GraphqlNotification): AppNotification => ({
  source: 'graphql',
  id: record.db_id,
  notification_id: record.notification_id,
  title: readText(record.title),
  content: readText(record.content),
  icon: record.icon,
  image: record.image,
  sentAt: record.pushed_at,
  date: record.pushed_at?.slice(0, -3) ?? '',
  isRead: record.read ?? false,
  action: record.data ? (readJson<NotificationAction>(record.data) ?? {}) : null,
});

export const readNotificationRecord = (record: NotificationRecord): AppNotification => ({
  source: 'rest',
  id: record.id,
  notification_id: record.notification_id,
  title: record.title ?? '',
  content: record.content ?? '',
  icon: record.icon_url,
  image: record.image_url,
  sentAt: record.created_at,
  date: writeDate(record.created_at),
  isRead: record.is_read ?? false,
  action: record.attributes,
});

export function readPush({ notificationId, title, body, additionalData }: PushNotification): AppNotification {
  const sentAt = dayjs().format();
  return {
    source: 'push',
    notification_id: notificationId,
    title: title ?? '',
    content: body ?? '',
    sentAt,
    date: writeDate(sentAt),
    isRead: false,
    action: additionalData,
  };
}
