import {
  OneSignal,
  type NotificationClickEvent,
  type NotificationWillDisplayEvent,
  type PushSubscriptionChangedState,
} from 'react-native-onesignal';

import type { PushListener, PushNotification } from './push.types';
import { isSeen, onAppState } from './useIsForeground';

const { Notifications, User } = OneSignal;

/** The library's own record holds operations too, and the whole push once more. */
const plain = ({ notificationId, title, body, additionalData }: PushNotification): PushNotification => ({
  notificationId,
  title,
  body,
  additionalData,
});

/** The latest push that was tapped while nobody listened, as when Android has ended the screens but not the app. */
let missed: NotificationClickEvent | undefined;
const keepMissed = (event: NotificationClickEvent) => {
  missed = event;
};

/** Lets the phone receive pushes and tells of them, until the function that it gives is called. */
export function listenToPushes(
  appId: string | undefined,
  { onPhoneId, onReceived, onOpened }: PushListener,
): () => void {
  if (!appId) return () => {};

  let isListening = true;
  let toldId: string | undefined;
  async function tellId(id: string | null | undefined) {
    if (!id || id === toldId) return;
    toldId = id;
    try {
      await onPhoneId(id);
      // It may have been opted out. Where pushes are forbidden, this would lead the employee to the phone's settings.
      if ((await isAllowed) && isListening) User.pushSubscription.optIn();
    } catch {
      toldId = undefined;
    }
  }
  const findId = () => User.pushSubscription.getIdAsync().then(tellId, () => {});
  const received = (event: NotificationWillDisplayEvent) => onReceived(plain(event.getNotification()));
  const opened = ({ notification }: NotificationClickEvent) => onOpened(plain(notification));
  const idChanged = ({ current }: PushSubscriptionChangedState) => void tellId(current.id);

  OneSignal.initialize(appId);
  Notifications.addEventListener('foregroundWillDisplay', received);
  Notifications.addEventListener('click', opened);
  Notifications.removeEventListener('click', keepMissed);
  if (missed) opened(missed);
  missed = undefined;
  User.pushSubscription.addEventListener('change', idChanged);
  // Without the permission the phone has an id all the same, and may get the permission later.
  const isAllowed = Notifications.requestPermission(false).catch(() => false);
  void findId();
  const stopWatching = onAppState(() => isSeen() && void findId());

  return () => {
    isListening = false;
    stopWatching();
    Notifications.removeEventListener('foregroundWillDisplay', received);
    Notifications.removeEventListener('click', opened);
    Notifications.addEventListener('click', keepMissed);
    User.pushSubscription.removeEventListener('change', idChanged);
  };
}

/** Takes the pushes that nobody has opened yet out of the phone's tray. */
export function clearPushes(appId: string | undefined) {
  if (appId) Notifications.clearAll();
}

/** Lets no more pushes come, until somebody listens again. The push service hears of it as soon as there is a network. */
export function stopPushes(appId: string | undefined) {
  if (appId) User.pushSubscription.optOut();
}
