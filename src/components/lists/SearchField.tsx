import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
  type ComponentProps,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { pageInset } from '@/config/theme/Shapes';

import { FilterButton } from '../buttons/FilterButton';
import { SearchBar } from '../inputs/SearchBar';

interface Props extends Omit<
  ComponentProps<typeof SearchBar>,
  'value' | 'onChangeText' | 'onClearText' | 'onSubmitEditing'
> {
  /** The text that is searched for. */
  value: string;
  /** Called when the typist pauses, and at once when the search key is pressed or the field is emptied. */
  onSearch: (text: string) => void;
  /**
   * How long a pause is, in milliseconds. With null, no pause starts a search: only the search key does, also for the
   * same text again.
   */
  delay?: number | null;
  /** Only digits stay in the field. */
  isNumeric?: boolean;
  /** Called, besides `onSearch`, when the field was emptied by its button. */
  onClear?: () => void;
  /** Opens the list's filter, by a button beside the field, and is told what stands there, searched for or not. */
  onFilter?: (text: string) => void;
  /** Whether a filter is in force: that button shows it. */
  isFiltered?: boolean;
}

/** The search text above a list, handed on when its typist pauses. */
export function SearchField({
  value,
  onSearch,
  delay = 500,
  isNumeric,
  onClear,
  onFilter,
  isFiltered = false,
  ...bar
}: Props) {
  const [text, setText] = useState(value);
  /** What is searched for by now, drawn or not, and whether this field has asked for it since it was drawn. */
  const latest = useRef({ text: value, isOwn: false });
  /** Has the field drawn also where the screen doesn't take a search over, such as that for a blank. */
  const [searches, draw] = useReducer((count: number) => count + 1, 0);
  useLayoutEffect(() => {
    // What was typed gives way to a search that was begun elsewhere, by a suggestion or a cleared filter.
    if (!latest.current.isOwn) setText(value);
    latest.current = { text: value, isOwn: false };
  }, [value, searches]);

  function search(wanted: string, isAgain = false) {
    if (wanted === latest.current.text && !isAgain) return;
    latest.current = { text: wanted, isOwn: true };
    draw();
    onSearch(wanted);
  }
  const read = (typed: string) => (isNumeric ? typed.replace(/\D/g, '') : typed);
  function type(typed: string) {
    const next = read(typed);
    setText(next);
    if (!next) search('');
  }
  const searchAfterPause = useEffectEvent((wanted: string) => search(wanted));

  useEffect(() => {
    if (delay === null) return;
    const timer = setTimeout(() => searchAfterPause(text), delay);
    return () => clearTimeout(timer);
  }, [text, delay]);

  return (
    <View style={styles.row}>
      <SearchBar
        returnKeyType="search"
        keyboardType={isNumeric ? 'number-pad' : undefined}
        {...bar}
        value={text}
        onChangeText={type}
        onClearText={() => {
          type('');
          onClear?.();
        }}
        onSubmitEditing={(typed) => search(read(typed), delay === null)}
      />
      {onFilter ? <FilterButton onPress={() => onFilter(text)} isOn={isFiltered} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: pageInset, paddingTop: 10, paddingBottom: 5 },
});
