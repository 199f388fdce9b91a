import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { StyleSheet, TextInput, View } from 'react-native';

import { Button } from '../buttons/Button';
import { Layer } from '../layers/Layer';
import { ClosableTitle } from '../sheets/ClosableTitle';
import { Colors } from '../theme/Colors';
import { Fonts, FontSizes } from '../theme/Fonts';

interface ModalInputProps {
  visible: boolean;
  title?: string;
  onSubmit: (text: string) => void;
  onClose: () => void;
  inputProps?: TextInputProps;
}

/** Asks for one short text. What was typed is still there when it is shown again. */
export function ModalInput({ visible, title, onSubmit, onClose, inputProps }: ModalInputProps) {
  const [text, setText] = useState('');
  return (
    <Layer slides visible={visible} onClose={onClose} style={styles.dim}>
      <View style={styles.layer}>
        <View style={styles.card}>
          <ClosableTitle title={title} onClose={onClose} />
          <TextInput
            autoFocus
            value={text}
            onChangeText={setText}
            onSubmitEditing={() => onSubmit(text)}
            placeholder="Nhap ma code"
            accessibilityLabel={title}
            placeholderTextColor={Colors.gray_150_154_167}
            style={styles.input}
            {...inputProps}
          />
          <Button
            text="Ok"
            color={Colors.primaryKeyColor}
            style={styles.button}
            onPress={() => onSubmit(text)}
          />
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  dim: { backgroundColor: '#00000099' },
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 10,
  },
  card: {
    width: '100%',
    maxWidth: 400,
    padding: 20,
    gap: 12,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  input: {
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.greyBorder,
    fontFamily: Fonts.medium,
    fontSize: FontSizes.h18,
    color: Colors.dark,
  },
  button: { minWidth: 200, margin: 0, alignSelf: 'center', borderRadius: 14 },
});
