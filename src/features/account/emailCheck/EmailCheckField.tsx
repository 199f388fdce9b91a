import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { InputTitle } from '@/components/inputs/InputTitle';
import { Colors } from '@/config/theme/Colors';

interface Props extends Pick<TextInputProps, 'autoComplete' | 'onSubmitEditing'> {
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  error?: string;
}

/** The border of a field on these white pages. */
export const fieldBorder = (error?: string, isFocused = false) => ({
  borderColor: error ? Colors.red : isFocused ? Colors.blue : Colors.gray_D9D9D9,
});

/** Takes an address or a code without the blanks that come along when it is pasted. */
export function EmailCheckField({ value, onChangeText, placeholder, error, ...input }: Props) {
  const [isFocused, setFocused] = useState(false);
  return (
    <InputTitle
      value={value}
      onChangeText={(text) => onChangeText(text.trim())}
      error={error}
      containerStyle={fieldBorder(error, isFocused)}
      inputProps={{
        ...input,
        placeholder,
        'aria-label': placeholder,
        keyboardType: 'email-address',
        autoCapitalize: 'none',
        autoCorrect: false,
        onFocus: () => setFocused(true),
        onBlur: () => setFocused(false),
      }}
    />
  );
}
