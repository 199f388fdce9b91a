import type { ComponentProps } from 'react';

import { InputTitle } from './InputTitle';
import { takeWithin } from './takeWithin';

interface Props extends Omit<ComponentProps<typeof InputTitle>, 'value' | 'onChangeText' | 'inputProps'> {
  value: string;
  onChangeText: (phone: string) => void;
  placeholder: string;
  maxLength: number;
}

/** A pasted number may come with marks between its digits, and with the country's code. */
const readPhone = (text: string) => text.replace(/[\s.()-]/g, '').replace(/^\+84/, '0');

/** A phone number, to be called by whoever reads it. */
export const PhoneField = ({ value, onChangeText, placeholder, maxLength, ...field }: Props) => (
  <InputTitle
    {...field}
    value={value}
    onChangeText={takeWithin({ value, maxLength, read: readPhone, onTake: onChangeText })}
    inputProps={{ placeholder, keyboardType: 'phone-pad' }}
  />
);
