import { useState } from 'react';
import { View } from 'react-native';

import { SearchBar } from '@/components/inputs/SearchBar';
import { pageInset } from '@/config/theme/Shapes';

interface Props {
  placeholder: string;
  onSubmit: (text: string) => void;
  /** The field waits for the next code: a scanner handset types it into whatever has the focus. */
  isAwaited: boolean;
  /** A keyboard would cover half of what stands below: it comes up only for who touches the field. */
  isAboveCamera: boolean;
}

/** Takes codes that are typed, by hand or by a scanner handset. Each stays to be seen until the next one. */
export function CodeField({ placeholder, onSubmit, isAwaited, isAboveCamera }: Props) {
  const [text, setText] = useState('');
  const [isTouched, setIsTouched] = useState(false);
  return (
    <View style={{ flexDirection: 'row', marginHorizontal: pageInset, marginVertical: 10 }}>
      <SearchBar
        value={text}
        placeholder={placeholder}
        returnKeyType="search"
        onChangeText={setText}
        onSubmitEditing={onSubmit}
        isAwaited={isAwaited}
        showSoftInputOnFocus={!isAboveCamera || isTouched}
        onPressIn={() => setIsTouched(true)}
        onBlur={() => setIsTouched(false)}
      />
    </View>
  );
}
