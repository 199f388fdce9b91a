import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

import { useAppSelector } from '@/store/hooks';

interface Options {
  /** The field waits for a code now: it takes the focus, and what stands in it is replaced. */
  isAwaited: boolean;
  /**
   * Gets a code. True empties the field for the next one, which may come at once; false leaves the code in it,
   * marked. Otherwise it stays until the field waits again.
   */
  onCode: (code: string) => unknown;
}

/** In milliseconds: a key that comes again this soon has bounced. */
const BOUNCE = 1000;
/** In milliseconds: how long a phone may be too busy to empty a field. Android ends apps that are so for longer. */
const BUSY = 5000;
/** In milliseconds: how often a field that can't have the focus yet asks for it again. */
const RETRY = 100;

/**
 * Makes a text field take codes, typed by hand or by a scanner handset. A handset types a code and the Enter key
 * before anything is drawn, so the code is what the phone says that stands in the field, never what was drawn last.
 * When the phone was too busy to empty the field, the next code is cut off the one that still stands there.
 */
export function useCodeInput({ isAwaited, onCode }: Options) {
  const isHandset = useAppSelector(({ app }) => app.isDeviceScaner);
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const input = useRef<TextInput>(null);
  const latest = useRef('');
  /** What the phone may not have taken out of the field yet. */
  const left = useRef({ text: '', since: 0 });

  /** Only a field that gets the focus marks its text. */
  function mark() {
    input.current?.blur();
    input.current?.focus();
  }

  // With the field, not after it: who sees a screen may scan at once.
  useLayoutEffect(() => {
    if (isAwaited) mark();
  }, [isAwaited]);

  // A handset's next code goes to whatever was touched last, and its Enter key would press that. While a dialog lies
  // above the field, a browser doesn't let it have the focus.
  const isAstray = isHandset && isAwaited && !isFocused;
  useEffect(() => {
    if (!isAstray) return;
    const take = () => input.current?.focus();
    const atOnce = setTimeout(take, 0);
    const again = setInterval(take, RETRY);
    return () => {
      clearTimeout(atOnce);
      clearInterval(again);
    };
  }, [isAstray]);

  function codeIn(typed: string) {
    const { text: old, since } = left.current;
    const limit = typed === old ? BOUNCE : BUSY;
    return old && typed.startsWith(old) && Date.now() - since < limit ? typed.slice(old.length) : typed;
  }

  function write(code: string) {
    latest.current = code;
    setText(code);
  }

  function submit(typed: string) {
    const code = codeIn(typed);
    if (typed && !code) return;
    write(code);
    const isTaken = onCode(code);
    if (isTaken === false) mark();
    if (isTaken !== true) return;
    left.current = { text: typed, since: Date.now() };
    write('');
    input.current?.focus();
  }

  const props = {
    value: text,
    autoCorrect: false,
    autoCapitalize: 'none',
    selectTextOnFocus: true,
    onFocus: () => setIsFocused(true),
    onBlur: () => setIsFocused(false),
    onChangeText: (typed) => {
      if (!typed.startsWith(left.current.text)) left.current = { text: '', since: 0 };
      write(codeIn(typed));
    },
    onSubmitEditing: ({ nativeEvent }) => submit(nativeEvent.text),
  } satisfies TextInputProps;

  return {
    input,
    props,
    /** What stands in the field, also before it is drawn. */
    read: () => latest.current,
    /** What a button beside the field does. */
    submit: () => submit(latest.current),
    clear: () => {
      write('');
      input.current?.focus();
    },
  };
}
