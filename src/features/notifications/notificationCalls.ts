import { hasRun } from '@/data/once/hasRun';
import { notificationClient } from '@/data/rest/clients';
import { quietly, restResult } from '@/data/rest/restResult';
import { ServiceError } from '@/data/ServiceError';
import { sharedMutations } from '@/data/sharedMutations';
import { sharedQueries } from '@/data/sharedQueries';

import type { AppNotification } from './AppNotification';
import { readGraphqlNotification, readNotificationRecord, type NotificationRecord } from './readNotification';

/** How many notifications the employee has not read. */
export async function CountNotificationNotRead() {
  const call = notificationClient.get({ query: '/notifications/count', variables: { is_read: false } });
  return (await restResult<{ total: number }>(call, undefined, quietly)).record?.total;
}

interface DeviceRegistration {
  /** The push service's name for this phone. */
  device_token: string;
  /** 1 iOS, 2 Android. */
  platform: 1 | 2;
  app_version: string;
  model_number: string;
}

/** Lets the notification service send pushes to this phone. */
export const AddDeviceTokenApi = (variables: DeviceRegistration) =>
  restResult(notificationClient.post({ query: '/user/devices', variables }), undefined, quietly);

/** One page of the notification service, the newest first; `next` is empty for the first. */
export async function GetNotificationsApi(variables: { next: string; limit: number }) {
  const call = notificationClient.get({ query: '/notifications', variables: { ...variables, lang: 'en' } });
  const { records = [], pagination } = await restResult<NotificationRecord>(call);
  return { records: records.map((record) => record && readNotificationRecord(record)), pagination };
}

/** Marks notifications of the notification service read; no ids mean all of them. */
export const ReadNotificationApi = (ids: readonly AppNotification['id'][]) =>
  restResult(notificationClient.patch({ query: '/notifications/mark-read', variables: { ids } }));

/** Marks a notification of the main service read; without one, all of them. */
export async function markRead(notification?: AppNotification) {
  const answer = await sharedMutations.NotificationMarkReadMutation({
    id: notification?.id === undefined ? null : String(notification.id),
    notification_id: notification?.notification_id ?? null,
  });
  if (!hasRun(answer)) throw new ServiceError();
}

/** The notification that everybody sees once, unless it has been read: the newest, or the one with this id. */
export async function getNotificationShowWhenLogin(notification_id?: string | null) {
  const answer = await sharedQueries.getNotificationShowWhenLogin({
    type: 99,
    limit: 1,
    notification_id,
  });
  const [record] = answer.appNotification ?? [];
  return record && !record.read ? readGraphqlNotification(record) : null;
}
