import { useRef } from 'react';
import { StyleSheet, TextInput, useWindowDimensions } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';

import type { IconButtonProps } from '../buttons/IconButton';
import { IconButton } from '../buttons/IconButton';
import { ElevatedView } from '../frame/ElevatedView';
import { useEditedField } from './useEditedField';
import { useWithoutCodes } from './useWithoutCodes';

interface QuantityStepperProps {
  value: number;
  /** Gets a whole number from 0 up; 0 when the field is emptied. */
  onChangeText: (value: number) => void;
  /** What is counted, to a screen reader. */
  label: string;
}

/** A count: typed, or changed by one. */
export function QuantityStepper({ value, onChangeText, label }: QuantityStepperProps) {
  useEditedField(value);
  const type = useWithoutCodes(value, onChangeText, 9);
  const { fontScale } = useWindowDimensions();
  const button = (name: string, materialIcon: IconButtonProps['materialIcon'], next: number) => (
    <IconButton
      materialIcon={materialIcon}
      label={`${name}: ${label}`}
      size={24}
      color={Colors.white}
      disabled={next < 0}
      style={[styles.button, next < 0 && styles.spent]}
      onPress={() => onChangeText(next)}
    />
  );
  const text = String(value);
  const caret = useRef<number | null>(null);
  /** The first digit replaces a 0, also where the caret stands before it. */
  const digitsOf = (typed: string) =>
    text === '0' && caret.current === 0 && /^[1-9]0$/.test(typed) ? typed[0]! : typed;
  return (
    <ElevatedView elevation={5} style={styles.capsule}>
      {button('Bớt một', 'minus', value - 1)}
      <TextInput
        value={text}
        onChangeText={(typed) => type(Math.max(parseInt(digitsOf(typed), 10) || 0, 0))}
        onSelectionChange={({ nativeEvent }) => {
          caret.current = nativeEvent.selection.end;
        }}
        accessibilityLabel={label}
        keyboardType="number-pad"
        returnKeyType="done"
        selectTextOnFocus
        underlineColorAndroid="transparent"
        style={[styles.count, { width: Math.max(44, 16 + text.length * 11 * fontScale) }]}
      />
      {button('Thêm một', 'plus', value + 1)}
    </ElevatedView>
  );
}

const styles = StyleSheet.create({
  capsule: { flexDirection: 'row', alignSelf: 'flex-start', borderRadius: 22 },
  button: { width: 44, paddingHorizontal: 0, borderRadius: 22, backgroundColor: Colors.blue },
  spent: { backgroundColor: Colors.grayText },
  count: {
    paddingVertical: 0,
    textAlign: 'center',
    fontFamily: Fonts.demiBold,
    fontSize: FontSizes.h18,
    color: Colors.dark,
  },
});
