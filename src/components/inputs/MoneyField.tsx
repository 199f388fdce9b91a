import type { ComponentProps } from 'react';

import { InputTitle } from './InputTitle';
import type { AmountProps } from './useAmountText';
import { useAmountText } from './useAmountText';

type MoneyFieldProps = AmountProps & Omit<ComponentProps<typeof InputTitle>, 'value' | 'onChangeText'>;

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
