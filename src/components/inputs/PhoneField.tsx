import type { ComponentProps } from 'react';

import { InputTitle } from './InputTitle';
import { readPhone } from './readPhone';
import { takeWithin } from './takeWithin';

interface Props extends Omit<ComponentProps<typeof InputTitle>, 'value' | 'onChangeText'> {
  value: string;
  onChangeText: (phone: string) => void;
  maxLength?: number;
}

/** A phone number: typed, or pasted from wherever it was written. */
export const PhoneField = ({ value, onChangeText, maxLength = Infinity, inputProps, ...field }: Props) => (
  <InputTitle
    {...field}
    value={value}
    onChangeText={takeWithin({ value, maxLength, read: readPhone, onTake: onChangeText })}
    inputProps={{ keyboardType: 'phone-pad', ...inputProps }}
  />
);
