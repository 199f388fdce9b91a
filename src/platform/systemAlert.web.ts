import { useSyncExternalStore } from 'react';
import type { AlertButton, AlertOptions } from 'react-native';

export interface OpenSystemAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
  /** Given when a tap beside the alert closes it. */
  dismiss?: () => void;
}

let alerts: readonly OpenSystemAlert[] = [];
const listeners = new Set<() => void>();

function show(next: readonly OpenSystemAlert[]) {
  alerts = next;
  listeners.forEach((listener) => listener());
}

export const systemAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable, onDismiss }: AlertOptions = {},
) =>
  new Promise<void>((resolve) =>
    show([
      ...alerts,
      {
        title,
        message,
        buttons: buttons.map((button) => ({ ...button, onPress: () => resolve(button.onPress?.()) })),
        dismiss: cancelable ? () => resolve(onDismiss?.()) : undefined,
      },
    ]),
  );

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The alert on top. The browser shows none by itself: the kit draws it. */
export const useOpenSystemAlert = () => useSyncExternalStore(subscribe, () => alerts.at(-1));

export const useHasSystemAlert = () => useOpenSystemAlert() !== undefined;

let closedAt = -Infinity;

export function closeSystemAlert(alert: OpenSystemAlert) {
  closedAt = Date.now();
  show(alerts.filter((other) => other !== alert));
}

/** Whether a quick row of taps began on an alert's button. */
export const isEchoOfAlert = (firstTapAt = Infinity) => firstTapAt <= closedAt;
