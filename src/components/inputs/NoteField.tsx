import type { ComponentProps } from 'react';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Text } from '../Text';
import { InputTitle } from './InputTitle';

interface NoteFieldProps extends Omit<ComponentProps<typeof InputTitle>, 'onPress' | 'value' | 'children'> {
  value: string;
  placeholder?: string;
  /** How many lines are free at first; the field grows with its text. */
  lines?: number;
  /** The longest text that the service takes; how much of it is used stands below the text. */
  maxLength?: number;
}

/** A text of several lines. */
export const NoteField = ({
  value,
  placeholder = 'Nhập ghi chú',
  lines = 6,
  maxLength,
  inputProps,
  styleInput,
  ...field
}: NoteFieldProps) => (
  <InputTitle
    {...field}
    value={value}
    styleInput={[{ minHeight: 16 + lines * 22 }, styleInput]}
    inputProps={{
      multiline: true,
      placeholder,
      maxLength,
      ...(field.title ? null : { accessibilityLabel: placeholder }),
      ...inputProps,
    }}
  >
    {maxLength === undefined ? null : (
      <Text
        size={FontSizes.micro}
        color={value.length < maxLength ? Colors.warm_grey : Colors.red2}
        style={{ textAlign: 'right' }}
      >
        {value.length}/{maxLength}
      </Text>
    )}
  </InputTitle>
);
