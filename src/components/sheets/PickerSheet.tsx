import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Button } from '../buttons/Button';
import { Colors } from '../theme/Colors';
import { BottomSheet } from './BottomSheet';

interface PickerSheetProps {
  title: string;
  onClose: () => void;
  onConfirm: () => void;
  children: ReactNode;
}

/** Asks for a value that is chosen first and taken then; draw it while the question is open. */
export const PickerSheet = ({ title, onClose, onConfirm, children }: PickerSheetProps) => (
  <BottomSheet visible title={title} onClose={onClose}>
    <View style={{ padding: 16, paddingBottom: 8 }}>{children}</View>
    <View style={{ flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 8 }}>
      <Button text="Hủy" outlined color={Colors.warm_grey} style={{ flex: 1 }} onPress={onClose} />
      <Button
        text="Chọn"
        style={{ flex: 1 }}
        onPress={() => {
          onClose();
          onConfirm();
        }}
      />
    </View>
  </BottomSheet>
);
