import { useEffect, useRef, useState } from 'react';
import { View, type TextInput } from 'react-native';

import { SearchBar } from '@/components/inputs/SearchBar';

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

  useEffect(() => {
    if (keepsFocus) input.current?.focus();
  }, [keepsFocus]);

  return (
    <View style={{ flexDirection: 'row', margin: 10 }}>
      <SearchBar
        reference={input}
        value={text}
        placeholder={placeholder}
        returnKeyType="search"
        // The last code stays to be read, and the next one takes its place.
        selectTextOnFocus
        onChangeText={setText}
        onClearText={() => {
          setText('');
          input.current?.focus();
        }}
        onSubmitEditing={() => onSubmit(text)}
      />
    </View>
  );
}
