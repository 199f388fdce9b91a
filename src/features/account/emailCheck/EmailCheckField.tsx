import { useState, type ReactNode } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { Fonts, FontSizes } from '@/components/theme/Fonts';

interface FrameProps {
  /** What is wrong with the value. */
  error?: string;
  isFocused?: boolean;
  children: ReactNode;
}

/** A bordered box, red while something is wrong with what it holds. */
export const FieldFrame = ({ error, isFocused = false, children }: FrameProps) => (
  <View style={styles.field}>
    <View
      style={[
        styles.box,
        isFocused && { borderColor: Colors.blue },
        error ? { borderColor: Colors.red } : null,
      ]}
    >
      {children}
    </View>
    {error ? (
      <Text role="alert" size={FontSizes.micro} color={Colors.red}>
        {error}
      </Text>
    ) : null}
  </View>
);

interface Props extends Pick<TextInputProps, 'value' | 'onChangeText' | 'autoComplete' | 'onSubmitEditing'> {
  placeholder: string;
  error?: string;
}

export function EmailCheckField({ placeholder, error, ...input }: Props) {
  const [isFocused, setFocused] = useState(false);
  return (
    <FieldFrame error={error} isFocused={isFocused}>
      <TextInput
        {...input}
        placeholder={placeholder}
        aria-label={placeholder}
        placeholderTextColor={Colors.warm_grey}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  box: { borderWidth: 1, borderRadius: 8, borderColor: Colors.gray_D9D9D9, overflow: 'hidden' },
  input: {
    minHeight: 50,
    paddingHorizontal: 12,
    fontFamily: Fonts.regular,
    fontSize: FontSizes.medium,
    color: Colors.dark,
    outlineColor: Colors.transparent,
  },
});
