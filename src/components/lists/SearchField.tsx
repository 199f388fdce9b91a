import { useEffect, useEffectEvent, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton } from '../buttons/FilterButton';
import { SearchBar } from '../inputs/SearchBar';
import { pageInset } from '@/config/theme/Shapes';

interface Props extends Omit<
  ComponentProps<typeof SearchBar>,
  'value' | 'onChangeText' | 'onClearText' | 'onSubmitEditing'
> {
  /** The text that is searched for. */
  value: string;
  /** Called when the typist pauses, and at once when the search key is pressed or the field is emptied. */
  onSearch: (text: string) => void;
  /** How long a pause is, in milliseconds. With null, no pause starts a search: only the search key does. */
  delay?: number | null;
  /** Opens the list's filter, by a button beside the field. */
  onFilter?: () => void;
}

/** The search text above a list, handed on when its typist pauses. */
export function SearchField({ value, onSearch, delay = 500, onFilter, ...bar }: Props) {
  const [typed, setTyped] = useState<string | null>(null);
  const text = typed ?? value;

  function search(wanted: string) {
    setTyped(null);
    if (wanted !== value) onSearch(wanted);
  }
  const searchAfterPause = useEffectEvent(search);

  useEffect(() => {
    if (typed === null || delay === null) return;
    const timer = setTimeout(() => searchAfterPause(typed), delay);
    return () => clearTimeout(timer);
  }, [typed, delay]);

  return (
    <View style={styles.row}>
      <SearchBar
        returnKeyType="search"
        {...bar}
        value={text}
        onChangeText={(next) => (next ? setTyped(next) : search(''))}
        onClearText={() => search('')}
        onSubmitEditing={() => search(text)}
      />
      {onFilter ? <FilterButton onPress={onFilter} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: pageInset, paddingTop: 10, paddingBottom: 5 },
});
