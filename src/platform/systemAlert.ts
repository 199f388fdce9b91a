import { useSyncExternalStore } from 'react';
import { Alert, type AlertButton, type AlertOptions } from 'react-native';

import { harmlessButton } from './harmlessButton';
import { noteTap } from './lastTap';
import { os } from './os';

const open = new Set<object>();
const listeners = new Set<() => void>();

function setOpen(alert: object, isOpen: boolean) {
  // Android shows one alert: the next takes its place, and may do so without a word.
  if (isOpen && os === 'android') open.clear();
  if (isOpen) open.add(alert);
  else open.delete(alert);
  listeners.forEach((listener) => listener());
}

/** An alert that is gone sooner, in milliseconds, was read by nobody. */
const UNREAD = 400;

/**
 * The phone's own alert. Without buttons it has the system's confirming one. The phone's back button presses the one
 * that changes nothing; for Android, a tap beside the alert is the same.
 * The promise ends when the alert is closed and what its button started has ended.
 */
export const systemAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  _options?: Pick<AlertOptions, 'cancelable'>,
) =>
  new Promise<void>((resolve) => {
    const alert = {};
    const close = (button?: AlertButton) => {
      noteTap();
      setOpen(alert, false);
      resolve(button?.onPress?.());
    };
    const harmless = harmlessButton(buttons);
    const show = () => {
      const shownAt = Date.now();
      Alert.alert(
        title,
        message,
        buttons.map((button) => ({ ...button, onPress: () => close(button) })),
        {
          cancelable: Boolean(harmless),
          // The second of two taps on what brought the alert up falls beside it.
          onDismiss: () => (open.has(alert) && Date.now() - shownAt < UNREAD ? show() : close(harmless)),
        },
      );
    };
    setOpen(alert, true);
    show();
  });

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether a system alert lies above the app. */
export const useHasSystemAlert = () => useSyncExternalStore(subscribe, () => open.size > 0);
