import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { Button } from '../buttons/Button';
import { BottomSheet } from './BottomSheet';

interface PickerSheetProps {
  title: string;
  onClose: () => void;
  onConfirm: () => void;
  /** Scrolls or shrinks where the window is low: the buttons stay in sight. */
  children: ReactNode;
}

/** Asks for a value that is chosen first and taken then; draw it while the question is open. */
export const PickerSheet = ({ title, onClose, onConfirm, children }: PickerSheetProps) => (
  <BottomSheet visible title={title} onClose={onClose}>
    <View style={styles.choice}>{children}</View>
    <View style={styles.buttons}>
      <Button text="Hủy" outlined color={Colors.warm_grey} style={styles.button} onPress={onClose} />
      <Button
        text="Chọn"
        style={styles.button}
        onPress={() => {
          onClose();
          onConfirm();
        }}
      />
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  choice: { flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: pageInset, paddingVertical: 8 },
  button: { flex: 1 },
});
