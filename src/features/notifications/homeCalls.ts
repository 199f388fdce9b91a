import { notificationClient } from '@/data/rest/clients';
import { restResult } from '@/data/rest/restResult';

const quietly = { isBackground: true };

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
