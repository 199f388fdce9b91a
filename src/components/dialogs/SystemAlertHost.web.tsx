import { useEffect, useEffectEvent } from 'react';
import { Modal, Pressable, StyleSheet, View, type AlertButton } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { onHardwareBack } from '@/platform/hardwareBack';
import { closeSystemAlert, useOpenSystemAlert, type OpenSystemAlert } from '@/platform/systemAlert.web';

import { AnswerCard } from './AnswerCard';

/** The browser shows no system alert, so the app draws one: the same title, message and buttons. */
export function SystemAlertHost() {
  const alert = useOpenSystemAlert();
  return alert ? <OpenAlert alert={alert} /> : null;
}

function OpenAlert({ alert }: { alert: OpenSystemAlert }) {
  const close = () => closeSystemAlert(alert);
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
      }, 'alert'),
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
