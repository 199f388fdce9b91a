import { useState } from 'react';
import { View } from 'react-native';

import { SearchBar } from '@/components/inputs/SearchBar';
import { pageInset } from '@/config/theme/Shapes';

interface Props {
  placeholder: string;
  onSubmit: (text: string) => void;
  /** The field waits for the next code: a scanner handset types it into whatever has the focus. */
  isAwaited: boolean;
  /** Nothing is typed by hand, so no keyboard comes up. */
  isForTrigger: boolean;
}

/** Takes codes that are typed, by hand or by a scanner handset. Each stays to be seen until the next one. */
export function CodeField({ placeholder, onSubmit, isAwaited, isForTrigger }: Props) {
  const [text, setText] = useState('');
  return (
    <View style={{ flexDirection: 'row', marginHorizontal: pageInset, marginVertical: 10 }}>
      <SearchBar
        value={text}
        placeholder={placeholder}
        returnKeyType="search"
        onChangeText={setText}
        onSubmitEditing={onSubmit}
        isAwaited={isAwaited}
        showSoftInputOnFocus={!isForTrigger}
      />
    </View>
  );
}
