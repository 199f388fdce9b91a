import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { TextField } from '@/components/inputs/TextField';
import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
  /** False leaves out the eye, so that what is masked stays masked. */
  canShow?: boolean;
  /** Stands in the eye's place. */
  instead?: ReactNode;
}

/** A text field, and the eye that shows what is masked in it. */
export function SecretInput({
  secureTextEntry = false,
  canShow = secureTextEntry,
  instead,
  ...input
}: Props) {
  const [isMasked, setMasked] = useState(secureTextEntry);
  return (
    <>
      <TextField
        autoCapitalize="none"
        autoCorrect={false}
        {...input}
        secureTextEntry={isMasked}
        style={[styles.input, input.style]}
      />
      {instead ??
        (canShow ? (
          <IconButton
            materialIcon="eye"
            size={24}
            color={isMasked ? Colors.warm_grey : Colors.primaryKeyColor}
            label={isMasked ? 'Hiện mật khẩu' : 'Ẩn mật khẩu'}
            onPress={() => setMasked(!isMasked)}
          />
        ) : null)}
    </>
  );
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    paddingVertical: 8,
    fontFamily: Fonts.regular,
    fontSize: FontSizes.medium,
    color: Colors.dark,
  },
});
