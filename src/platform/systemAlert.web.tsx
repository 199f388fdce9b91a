import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { Modal, Pressable, StyleSheet, View, type AlertButton, type AlertOptions } from 'react-native';

import { AnswerCard } from '@/components/dialogs/AnswerCard';
import { Colors } from '@/components/theme/Colors';

import { onHardwareBack } from './hardwareBack';

interface Alert {
  title: string;
  message?: string;
  buttons: AlertButton[];
  /** Given when a tap beside the alert closes it. */
  dismiss?: () => void;
}

let alerts: readonly Alert[] = [];
const listeners = new Set<() => void>();

function show(next: readonly Alert[]) {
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

/** The browser shows no system alert, so the app draws one: the same title, message and buttons. */
export function SystemAlertHost() {
  const alert = useSyncExternalStore(subscribe, () => alerts.at(-1));
  return alert ? <OpenAlert alert={alert} /> : null;
}

function OpenAlert({ alert }: { alert: Alert }) {
  const close = () => show(alerts.filter((other) => other !== alert));
  const press = (button: AlertButton) => {
    close();
    button.onPress?.();
  };
  const dismiss = () => {
    if (!alert.dismiss) return;
    close();
    alert.dismiss();
  };

  // The back button ends at a system alert: what lies below never hears of it.
  const pressBack = useEffectEvent(dismiss);
  useEffect(
    () =>
      onHardwareBack(() => {
        pressBack();
        return true;
      }),
    [],
  );

  return (
    // A modal of its own lies above the one that may be open.
    <Modal transparent visible>
      <View style={styles.layer}>
        <Pressable style={StyleSheet.absoluteFill} onPress={dismiss} aria-hidden tabIndex={-1} />
        <AnswerCard
          title={alert.title || alert.message || ''}
          message={alert.title ? alert.message : null}
          answers={alert.buttons.map((button) => ({
            text: button.text ?? 'OK',
            color: button.style === 'cancel' ? Colors.warm_grey : undefined,
            onPress: () => press(button),
          }))}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
