import { useSyncExternalStore } from 'react';
import { Alert, type AlertButton, type AlertOptions } from 'react-native';

import { os } from './os';

const open = new Set<object>();
let closedAt = -Infinity;
const listeners = new Set<() => void>();

function setOpen(alert: object, isOpen: boolean) {
  // Android shows one alert: the next takes its place, and may do so without a word.
  if (isOpen && os === 'android') open.clear();
  if (isOpen) open.add(alert);
  else open.delete(alert);
  listeners.forEach((listener) => listener());
}

/**
 * The phone's own alert. Without buttons it has the system's confirming one.
 * The promise ends when the alert is closed and what its button started has ended.
 */
export const systemAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options?: AlertOptions,
) =>
  new Promise<void>((resolve) => {
    const alert = {};
    const close = (answer?: () => void) => {
      closedAt = Date.now();
      setOpen(alert, false);
      resolve(answer?.());
    };
    setOpen(alert, true);
    Alert.alert(
      title,
      message,
      buttons.map((button) => ({ ...button, onPress: () => close(button.onPress) })),
      { ...options, onDismiss: () => close(options?.onDismiss) },
    );
  });

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether a system alert lies above the app. */
export const useHasSystemAlert = () => useSyncExternalStore(subscribe, () => open.size > 0);

/** Whether a finger's tap may be the second of two on an alert's button: the phone doesn't tell where the first was. */
export const isEchoOfAlert = (_firstTapAt?: number) => Math.abs(Date.now() - closedAt) < 300;
