import { useEffect, useRef, useState } from 'react';
import { View, type TextInput } from 'react-native';

import { SearchBar } from '@/components/inputs/SearchBar';
import { pageInset } from '@/config/theme/Shapes';

interface Props {
  placeholder: string;
  onSubmit: (text: string) => void;
  /** The field waits for the next code: a scanner handset types it into whatever has the focus. */
  keepsFocus: boolean;
}

/** Takes codes that are typed, by hand or by a scanner handset. */
export function CodeField({ placeholder, onSubmit, keepsFocus }: Props) {
  const [text, setText] = useState('');
  const input = useRef<TextInput>(null);
  const wasSubmitted = useRef(false);

  useEffect(() => {
    if (keepsFocus) input.current?.focus();
  }, [keepsFocus]);

  /** Submitting takes the focus away. With it comes the selection, so that the next code replaces the last. */
  function takeFocusBack() {
    if (keepsFocus && wasSubmitted.current) input.current?.focus();
    wasSubmitted.current = false;
  }

  return (
    <View style={{ flexDirection: 'row', marginHorizontal: pageInset, marginVertical: 10 }}>
      <SearchBar
        reference={input}
        value={text}
        placeholder={placeholder}
        returnKeyType="search"
        selectTextOnFocus
        onBlur={takeFocusBack}
        onChangeText={setText}
        onClearText={() => {
          setText('');
          input.current?.focus();
        }}
        onSubmitEditing={() => {
          wasSubmitted.current = true;
          onSubmit(text);
        }}
      />
    </View>
  );
}
