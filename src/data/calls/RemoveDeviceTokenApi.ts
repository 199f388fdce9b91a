import { notificationClient } from '../rest/clients';
import { restResult } from '../rest/restResult';

/** Tells the notification service to forget this phone. */
export const RemoveDeviceTokenApi = (variables: { device_token: string }) =>
  restResult(notificationClient.deleteApi({ query: '/user/devices', variables }));
