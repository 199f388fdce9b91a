import { useEffect, useEffectEvent } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { onHardwareBack } from '@/platform/hardwareBack';
import { harmlessButton } from '@/platform/harmlessButton';
import { useOpenSystemAlert, type OpenSystemAlert } from '@/platform/systemAlert.web';

import { TouchArea } from '../TouchArea';
import { AnswerCard } from './AnswerCard';

/** The browser shows no system alert, so the app draws one: the same title, message and buttons. */
export function SystemAlertHost() {
  const alert = useOpenSystemAlert();
  return alert ? <OpenAlert alert={alert} /> : null;
}

function OpenAlert({ alert }: { alert: OpenSystemAlert }) {
  const { title, message, buttons, cancelable, press } = alert;
  const harmless = harmlessButton(buttons);
  const leave = () => harmless && press(harmless);

  // The back button ends at a system alert: what lies below never hears of it.
  const pressBack = useEffectEvent(leave);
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
        {cancelable ? <TouchArea style={StyleSheet.absoluteFill} onPress={leave} /> : null}
        <AnswerCard
          title={title || message || ''}
          message={title ? message : null}
          answers={buttons.map((button) => ({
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
