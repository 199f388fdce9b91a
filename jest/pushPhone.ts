import { act } from '@testing-library/react-native';
import { NativeModules } from 'react-native';

type Listener = (event: object) => void;

/** The phone's half of the push library. A push that was tapped waits there until somebody listens. */
export const pushPhone = {
  id: null as string | null,
  isAllowed: true,
  isOptedIn: true,
  tapped: [] as object[],
  tray: ['sent-1'],
};

const listeners = new Map<string, Listener>();

const calls: Record<string, () => unknown> = {
  requestNotificationPermission: async () => pushPhone.isAllowed,
  hasNotificationPermission: async () => pushPhone.isAllowed,
  getPushSubscriptionId: async () => pushPhone.id,
  getPushSubscriptionToken: async () => null,
  getOptedIn: async () => pushPhone.isOptedIn && pushPhone.isAllowed,
  optIn: () => (pushPhone.isOptedIn = true),
  optOut: () => (pushPhone.isOptedIn = false),
  clearAllNotifications: () => (pushPhone.tray = []),
  addNotificationClickListener: () =>
    pushPhone.tapped
      .splice(0)
      .forEach((event) => setTimeout(() => listeners.get('onNotificationClicked')?.(event))),
};

const listen = (name: string) => (listener: Listener) => {
  listeners.set(name, listener);
  return { remove: () => listeners.delete(name) };
};

/** The library itself, over the phone above. */
export function loadPushLibrary() {
  NativeModules.OneSignal = new Proxy(calls, {
    get: (known, name: string) => known[name] ?? (/^on[A-Z]/.test(name) ? listen(name) : () => {}),
  });
  return jest.requireActual('react-native-onesignal');
}

const tell = (name: string, event: object) => act(async () => listeners.get(name)?.(event));

/** As the library's `RNUtils.java` writes it: without data, there is no field for them. */
export const push = (additionalData?: object) => ({
  androidNotificationId: 1,
  notificationId: 'sent-1',
  title: 'Lịch nghỉ lễ',
  body: 'Cửa hàng mở cửa đến 20:00.',
  lockScreenVisibility: 1,
  priority: 0,
  ...(additionalData && { additionalData }),
  rawPayload: {},
});

export const tapped = (notification: object) => ({ notification, result: { actionId: null, url: null } });

export const tapPush = (notification: object) => tell('onNotificationClicked', tapped(notification));

/** A push arrives while the app is open. */
export const receive = (notification: object) => tell('onNotificationWillDisplay', notification);

/** The push service gives the phone its name, or has none yet. */
export const nameTo = (id: string | null) =>
  tell('onSubscriptionChanged', {
    current: { id, token: null, optedIn: true },
    previous: { id: null, token: null, optedIn: false },
  });
