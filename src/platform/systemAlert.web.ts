import { useSyncExternalStore } from 'react';
import type { AlertButton, AlertOptions } from 'react-native';

export interface OpenSystemAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
  /** A tap beside it closes it, as the phone's back button always does. */
  cancelable?: boolean;
  /** Closes it. */
  press: (button: AlertButton) => void;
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
  { cancelable }: Pick<AlertOptions, 'cancelable'> = {},
) =>
  new Promise<void>((resolve) => {
    const press = ({ onPress }: AlertButton) => {
      show(alerts.filter((other) => other !== alert));
      resolve(onPress?.());
    };
    const alert = { title, message, buttons, cancelable, press };
    show([...alerts, alert]);
  });

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The alert on top. The browser shows none by itself: the kit draws it. */
export const useOpenSystemAlert = () => useSyncExternalStore(subscribe, () => alerts.at(-1));

export const useHasSystemAlert = () => useOpenSystemAlert() !== undefined;
