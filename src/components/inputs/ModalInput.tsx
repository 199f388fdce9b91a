import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

import { Button } from '../buttons/Button';
import { DialogCard } from '../dialogs/DialogCard';
import { DialogContainer } from '../dialogs/DialogContainer';
import { TextField } from './TextField';

interface ModalInputProps {
  visible: boolean;
  title?: string;
  onSubmit: (text: string) => void;
  onClose: () => void;
  inputProps?: TextInputProps;
}

/** Asks for one short text. What was typed is still there when it is shown again. No screen uses it. */
export function ModalInput({ visible, title, onSubmit, onClose, inputProps }: ModalInputProps) {
  const [text, setText] = useState('');
  return (
    <DialogContainer visible={visible} onBack={onClose}>
      <DialogCard
        title={title}
        onClose={onClose}
        footer={<Button text="Ok" style={styles.button} onPress={() => onSubmit(text)} />}
      >
        <TextField
          autoFocus
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => onSubmit(text)}
          placeholder="Nhap ma code"
          accessibilityLabel={title}
          style={styles.input}
          {...inputProps}
        />
      </DialogCard>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({
  input: {
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: Corners.control,
    borderColor: Colors.greyBorder,
    backgroundColor: Colors.white,
    fontFamily: Fonts.medium,
    fontSize: FontSizes.h18,
    color: Colors.dark,
  },
  button: { minWidth: 200 },
});
