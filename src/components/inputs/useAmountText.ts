import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

import { groupDigits, type GroupMark } from '../utils/numbers';
import { useEditedField } from './useEditedField';
import { useWithoutCodes } from './useWithoutCodes';

export interface AmountProps {
  /** A whole number from 0 up, such as an amount in đồng. */
  value: number | null | undefined;
  /** Gets null when the field is emptied. */
  onChangeValue: (value: number | null) => void;
  /** Stands between groups of three digits. */
  delimiter?: GroupMark;
  /** With the delimiters. What would grow longer is refused, not cut. */
  maxLength?: number;
}

export type AmountTextProps = Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'selection' | 'onSelectionChange' | 'onBlur' | 'keyboardType'
>;

/**
 * Makes a text field of an amount whose digits are grouped while it is typed.
 * The groups are counted from the right, so what stands right of the caret is the same before and after:
 * by its length the caret is found again.
 */
export function useAmountText({
  value,
  onChangeValue,
  delimiter = ',',
  maxLength = 15,
}: AmountProps): AmountTextProps {
  useEditedField(value);
  const type = useWithoutCodes(value ?? null, onChangeValue);
  const [typed, setTyped] = useState('');
  const [fromEnd, setFromEnd] = useState<{ start: number; end: number } | null>(null);
  const caretAfterEdit = useRef<number | null>(null);

  const write = (digits: string) => groupDigits(digits, delimiter);
  // The zeros of 1,000 stay when its 1 is deleted: a 2 may follow.
  const digits = typed && Number(typed) === value ? typed : String(Math.trunc(value ?? 0));
  const text = value == null ? '' : write(digits);

  function change(edit: string) {
    // Only what is pasted brings decimals along.
    const next = edit.length > text.length + 1 ? edit.replace(/[.,]\d{1,2}\D*$/, '') : edit;
    const right = Math.min(fromEnd?.end ?? 0, text.length);
    const caret = Math.max(next.length - right, 0);
    const onlyDelimiterWent = next.length < text.length && digitsOf(next) === digitsOf(text);
    const before = digitsOf(next.slice(0, caret));
    const left = onlyDelimiterWent ? before.slice(0, -1) : before;
    // The first digit replaces a 0, wherever the caret stood.
    const replacesZero = text === '0' && left !== '';
    const after = replacesZero ? '' : digitsOf(next.slice(caret));
    const edited = left.replace(/^0+/, '') + after || left.slice(0, 1);

    caretAfterEdit.current = caret;
    const stays = replacesZero ? 0 : right;
    setFromEnd({ start: stays, end: stays });
    const isTooLong = write(edited).length > Math.max(maxLength, text.length);
    if (!isTooLong) setTyped(edited);
    type(isTooLong ? (value ?? null) : edited ? Number(edited) : null);
  }

  return {
    value: text,
    keyboardType: 'number-pad',
    onChangeText: change,
    onBlur: () => setTyped(''),
    selection: fromEnd
      ? { start: Math.max(text.length - fromEnd.start, 0), end: Math.max(text.length - fromEnd.end, 0) }
      : undefined,
    onSelectionChange: ({ nativeEvent: { selection } }) => {
      const isEcho = selection.end === caretAfterEdit.current;
      caretAfterEdit.current = null;
      // After each edit, phones tell where the caret stood in the text before it was grouped.
      if (!isEcho) setFromEnd({ start: text.length - selection.start, end: text.length - selection.end });
    },
  };
}

const digitsOf = (text: string) => text.replace(/\D/g, '');
