import type { ComponentProps } from 'react';
import type { TextInputProps } from 'react-native';

import { InputTitle } from './InputTitle';
import type { AmountProps, AmountTextProps } from './useAmountText';
import { useAmountText } from './useAmountText';

interface MoneyFieldProps
  extends AmountProps, Omit<ComponentProps<typeof InputTitle>, 'value' | 'onChangeText' | 'inputProps'> {
  /** Anything else of the text field, such as a placeholder. */
  inputProps?: Omit<TextInputProps, keyof AmountTextProps>;
}

/** A form's amount in whole đồng. */
export function MoneyField({
  value,
  onChangeValue,
  delimiter,
  maxLength,
  inputProps,
  ...field
}: MoneyFieldProps) {
  const amount = useAmountText({ value, onChangeValue, delimiter, maxLength });
  return <InputTitle {...field} inputProps={{ ...inputProps, ...amount }} />;
}
