import { useSyncExternalStore } from 'react';
import { Alert, type AlertButton, type AlertOptions } from 'react-native';

import { harmlessButton } from './harmlessButton';
import { noteTap } from './lastTap';
import { os } from './os';
import { isSeen, onAppState } from './useIsForeground';

interface Showing {
  since: number;
}

interface OpenAlert {
  show: (showing: Showing) => void;
  /** Nothing, while it still has to be shown, or has to be again. */
  showing?: Showing;
}

/** The one on top last. */
let open: readonly OpenAlert[] = [];
const listeners = new Set<() => void>();

/** An alert that is gone sooner, in milliseconds, was read by nobody. */
const UNREAD = 400;
/** One that came so shortly before a busy app heard that it was left may have come too late. */
const TOO_LATE = 5000;

const age = ({ showing }: OpenAlert) => Date.now() - (showing?.since ?? 0);

function showTop() {
  const top = open.at(-1);
  if (!top || top.showing || !isSeen()) return;
  // An Android shows one alert: the next takes its place.
  if (os === 'android') open.forEach((alert) => (alert.showing = undefined));
  top.showing = { since: Date.now() };
  top.show(top.showing);
}

const tellListeners = () => listeners.forEach((listener) => listener());

function setOpen(alerts: readonly OpenAlert[]) {
  open = alerts;
  tellListeners();
}

// An Android forgets what is to be shown while another app is in front, and tells nobody.
onAppState(() => {
  const top = open.at(-1);
  if (top && os === 'android' && !isSeen() && age(top) < TOO_LATE) top.showing = undefined;
  showTop();
  tellListeners();
});

interface Options extends Pick<AlertOptions, 'cancelable'> {
  /** What the alert says holds no longer once this has worked, and another one follows. An iPhone can't take it away. */
  until?: Promise<unknown>;
}

/**
 * The phone's own alert. Without buttons it has the system's confirming one. The phone's back button presses the one
 * that changes nothing; for Android, a tap beside the alert is the same.
 * The promise ends when the alert is closed and what its button started has ended.
 */
export const systemAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  { until }: Options = {},
) =>
  new Promise<void>((resolve) => {
    const harmless = harmlessButton(buttons);
    const close = (button?: AlertButton) => {
      if (!open.includes(alert)) return;
      setOpen(open.filter((other) => other !== alert));
      resolve(button?.onPress?.());
      showTop();
    };
    const press = (button?: AlertButton) => {
      noteTap();
      close(button);
    };
    const alert: OpenAlert = {
      show: (showing) =>
        Alert.alert(
          title,
          message,
          buttons.map((button) => ({ ...button, onPress: () => press(button) })),
          {
            cancelable: Boolean(harmless),
            onDismiss: () => {
              if (alert.showing !== showing) return;
              // The second of two taps on what brought the alert up falls beside it; and an app that is away may lose it.
              if (isSeen() && age(alert) >= UNREAD) return press(harmless);
              alert.showing = undefined;
              showTop();
            },
          },
        ),
    };
    setOpen([...open, alert]);
    showTop();
    if (os === 'android')
      void until?.then(
        () => close(),
        () => {},
      );
  });

/** For tests, which begin without any. */
export const forgetAlerts = () => setOpen([]);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Ends when the app may restart: in front, for Android would take it to be there; and on an iPhone without an alert. That
 * would go, but not its window: unseen, it would keep every touch from the app.
 */
export const readyToRestart = () =>
  new Promise<void>((resolve) => {
    function look() {
      if (!isSeen() || (os === 'ios' && open.length > 0)) return;
      listeners.delete(look);
      resolve();
    }
    listeners.add(look);
    look();
  });

/** Whether a system alert lies above the app. */
export const useHasSystemAlert = () => useSyncExternalStore(subscribe, () => open.length > 0);
