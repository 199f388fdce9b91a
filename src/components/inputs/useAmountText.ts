import { useLayoutEffect, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

import { groupDigits, type GroupMark } from '../utils/numbers';
import { readEdit, type Selection } from './readEdit';
import { useEditedField } from './useEditedField';
import { useWithoutCodes } from './useWithoutCodes';

export interface AmountProps {
  /** A whole number from 0 up, such as an amount in đồng. */
  value: number | null | undefined;
  /** Gets null when the field is emptied. */
  onChangeValue: (value: number | null) => void;
  /** Stands between groups of three digits. */
  delimiter?: GroupMark | '';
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
export function useAmountText({ value, onChangeValue, delimiter = ',', maxLength = 15 }: AmountProps) {
  useEditedField(value);
  const withoutCodes = useWithoutCodes(value ?? null);
  const [typed, setTyped] = useState('');
  /** Counted from the right; unknown before the phone has told. */
  const [fromEnd, setFromEnd] = useState<Selection | null>(null);
  const caretAfterEdit = useRef<number | null>(null);
  /** What a phone that is too busy to draw has told since: the next edit begins there. */
  const undrawn = useRef<{ text: string; selection: Selection } | null>(null);
  useLayoutEffect(() => void (undrawn.current = null));

  const write = (digits: string) => (delimiter ? groupDigits(digits, delimiter) : digits);
  // The zeros of 1,000 stay when its 1 is deleted: a 2 may follow.
  const digits = typed && Number(typed) === value ? typed : String(Math.trunc(value ?? 0));
  const text = value == null ? '' : write(digits);
  const place = ({ start, end }: Selection) => ({
    start: Math.max(text.length - start, 0),
    end: Math.max(text.length - end, 0),
  });

  function change(next: string) {
    const held = undrawn.current ?? { text, selection: place(fromEnd ?? { start: 0, end: 0 }) };
    const edit = readEdit(held.text, held.selection, next);
    // The first digit replaces a 0, wherever the caret stood.
    const right = held.text === '0' && edit.left ? '' : edit.right;
    const edited = edit.left.replace(/^0+/, '') + right || edit.left.slice(0, 1);

    const after = held.text.slice(held.selection.end);
    // A busy phone may not have grouped the last digits yet: there, the digits right of the caret tell where it is.
    const caret = next.endsWith(after)
      ? next.length - after.length
      : next.search(new RegExp(`(\\D*\\d){${edit.right.length}}\\D*$`));
    caretAfterEdit.current = caret;
    undrawn.current = { text: next, selection: { start: caret, end: caret } };
    const stays = write(`1${right}`).length - 1;
    setFromEnd({ start: stays, end: stays });
    const isTooLong = write(edited).length > Math.max(maxLength, text.length);
    if (!isTooLong) setTyped(edited);
    const amount = edited ? Number(edited) : null;
    onChangeValue(withoutCodes(isTooLong ? (value ?? null) : amount, edit.typed));
  }

  return {
    value: text,
    keyboardType: 'number-pad',
    onChangeText: change,
    onBlur: () => setTyped(''),
    selection: fromEnd ? place(fromEnd) : undefined,
    onSelectionChange: ({ nativeEvent }) => {
      const { start, end } = nativeEvent.selection;
      // After each edit, phones tell where the caret stood in the text before it was grouped. Some say in which text.
      const isEcho =
        (start === end && end === caretAfterEdit.current) ||
        ('text' in nativeEvent && nativeEvent.text !== text);
      caretAfterEdit.current = null;
      // All of it stays all of it when a button makes a 9 a 10.
      const isAll = start === 0 && end > 0 && end === text.length;
      if (!isEcho) setFromEnd({ start: isAll ? Infinity : text.length - start, end: text.length - end });
    },
  } satisfies AmountTextProps;
}
