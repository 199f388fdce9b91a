import type { ComponentProps } from 'react';

import { InputTitle } from './InputTitle';
import { useCodeInput } from './useCodeInput';

interface Props
  extends
    Omit<ComponentProps<typeof InputTitle>, 'value' | 'onChangeText' | 'isQuantity' | 'ref2'>,
    Pick<Parameters<typeof useCodeInput>[0], 'onCode' | 'isAwaited' | 'onFocus'> {
  value: string;
  onChangeText: (code: string) => void;
}

/** A code in a form: typed by hand, or by a scanner handset, whose next code takes its place. */
export function CodeInput({ value, onChangeText, onCode, isAwaited, onFocus, inputProps, ...field }: Props) {
  const { input, props } = useCodeInput({ value, onChangeText, onCode, isAwaited, onFocus });
  return (
    <InputTitle
      {...field}
      ref2={input}
      value={value}
      onChangeText={props.onChangeText}
      inputProps={{ ...props, ...inputProps }}
    />
  );
}
