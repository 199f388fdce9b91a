import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

import { useHandset } from '../useHandset';

interface Options extends Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  /** What stands in the field. */
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Gets a code when the key behind it is pressed. True empties the field for the next one, which may come at once;
   * false leaves the code in it, marked. Otherwise it stays, and gives way to the next one that a handset types.
   */
  onCode?: (code: string) => unknown;
  /**
   * Of a field that scans are made for: whether it waits for a code now. It then takes the focus by itself, and what
   * stands in it is replaced.
   */
  isAwaited?: boolean;
}

/** In milliseconds: a key that comes again this soon has bounced. */
const BOUNCE = 1000;
/** In milliseconds: how long a phone may be too busy to change a field. Android ends apps that are so for longer. */
const BUSY = 5000;
/** In milliseconds: how often a field that can't have the focus yet asks for it again. */
const RETRY = 100;

/**
 * Makes a text field take codes, typed by hand or by a scanner handset. A handset types a code and the Enter key
 * before anything is drawn, so the code is what the phone says that stands in the field, never what was drawn last.
 * When the phone was too busy to take the last code out, the next one is cut off it.
 */
export function useCodeInput({ value, onChangeText, onCode, isAwaited, onFocus, onBlur }: Options) {
  const isHandset = useHandset()();
  const takesFocus = isAwaited !== undefined;
  const [isFocused, setIsFocused] = useState(false);
  const [isMarked, setIsMarked] = useState(false);
  const input = useRef<TextInput>(null);
  /** What the phone may not have taken out of the field yet: all that stood there, or what the app had left of it. */
  const left = useRef({ texts: [] as readonly string[], since: 0 });
  /** What has last been typed, without that. The phone may show it alone by the time that the key behind it is pressed. */
  const latest = useRef<string>(undefined);
  const keepLeft = (stands: (text: string) => boolean) => {
    left.current = { ...left.current, texts: left.current.texts.filter(stands) };
  };

  // With the field, not after it: who sees a screen may scan at once.
  useLayoutEffect(() => {
    if (!isAwaited) return;
    // Only a field that gets the focus marks its text.
    input.current?.blur();
    input.current?.focus();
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
    const { texts, since } = left.current;
    const old = texts.find((text) => typed.startsWith(text));
    const limit = typed === old ? BOUNCE : BUSY;
    return old && Date.now() - since < limit ? typed.slice(old.length) : typed;
  }

  function submit(typed: string) {
    const code = typed === latest.current ? typed : codeIn(typed);
    latest.current = undefined;
    if (typed && !code) return;
    const isTaken = onCode?.(code);
    const isEmptied = isTaken === true;
    if (!isEmptied && isTaken !== false && (takesFocus || !isHandset)) return;
    left.current = { texts: [typed, code], since: Date.now() };
    if (isEmptied) onChangeText('');
    else setIsMarked(true);
    input.current?.focus();
  }

  const props = {
    value,
    autoCorrect: false,
    autoCapitalize: 'none',
    selectTextOnFocus: takesFocus || isHandset,
    selection: isMarked ? { start: 0, end: value.length } : undefined,
    // Phones have a newer name for this, browsers know no other.
    blurOnSubmit: takesFocus || !isHandset,
    onFocus: (event) => {
      setIsFocused(true);
      onFocus?.(event);
    },
    onBlur: (event) => {
      setIsFocused(false);
      onBlur?.(event);
    },
    onChangeText: (typed) => {
      keepLeft((text) => typed.startsWith(text));
      setIsMarked(false);
      latest.current = codeIn(typed);
      onChangeText(latest.current);
    },
    onSelectionChange: ({ nativeEvent }) => {
      // Behind a code that still stands there, the caret never gets before its end. An iPhone, which says what stands
      // there, tells of no selection that the app has made: somebody has touched the code, to complete it.
      const isTouched = (text: string) => 'text' in nativeEvent && nativeEvent.text === text;
      keepLeft((text) => nativeEvent.selection.start >= text.length && !isTouched(text));
      // A browser may tell with the Enter key where the caret was before it.
      if (isMarked) setIsMarked(false);
    },
    onSubmitEditing: (event) => submit(event?.nativeEvent.text ?? value),
  } satisfies TextInputProps;

  return {
    input,
    props,
    /** What a button beside the field does. */
    submit: () => submit(value),
    /** For after any other button beside it. */
    waitOn: () => (takesFocus || isHandset) && input.current?.focus(),
  };
}
