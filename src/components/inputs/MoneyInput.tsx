import type { TextInputProps } from 'react-native';
import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

import { TextField } from './TextField';
import type { AmountProps } from './useAmountText';
import type { ChainedField } from './useFieldChain';
import { useAmountText } from './useAmountText';

interface MoneyInputProps
  extends
    AmountProps,
    Pick<TextInputProps, 'placeholder' | 'textAlign' | 'editable' | 'autoFocus' | 'style'>,
    Partial<ChainedField> {
  /** What is asked for, to a screen reader. */
  label: string;
}

/** An amount in a line of its own screen. A form's is a `MoneyField`. */
export function MoneyInput({
  value,
  onChangeValue,
  delimiter,
  maxLength,
  label,
  style,
  ...input
}: MoneyInputProps) {
  const amount = useAmountText({ value, onChangeValue, delimiter, maxLength });
  return (
    <TextField
      accessibilityLabel={label}
      returnKeyType="done"
      {...input}
      {...amount}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    minWidth: 0,
    minHeight: 44,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: Corners.control,
    borderColor: Colors.greyBorder,
    backgroundColor: Colors.white,
    fontFamily: Fonts.demiBold,
    fontSize: FontSizes.medium,
    color: Colors.dark,
  },
});
