import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { pageInset } from '@/config/theme/Shapes';

import { Button } from '../buttons/Button';
import { SearchBar } from '../inputs/SearchBar';
import { foldText } from '../lists/foldText';
import type { ListSource } from '../lists/ListSource';
import { RowList } from '../lists/RowList';
import { PickerRow } from '../lists/PickerRow';
import { BottomSheet } from './BottomSheet';

export interface Choice<Option> {
  /** The options: their load shows in the sheet, and so does the retry when it fails. */
  source: ListSource<Option>;
  labelOf: (option: Option) => string;
  /** The hint of a field that finds options by a part of their names. */
  searchHint?: string;
  /** What is marked before anything is chosen. */
  marked?: Option | null;
  /** The button that takes the marked option. Without it, a tap on one is enough. */
  confirmText?: string;
}

interface Props<Option> extends Choice<Option> {
  title?: string;
  onPick: (option: Option) => void;
  onClose: () => void;
}

/** Asks for one of several options; draw it while the question is open. */
export function ChoiceSheet<Option>({
  title,
  source,
  labelOf,
  searchHint,
  marked: markedAtFirst = null,
  confirmText,
  onPick,
  onClose,
}: Props<Option>) {
  const [marked, setMarked] = useState(markedAtFirst);
  const [search, setSearch] = useState('');
  const { height } = useWindowDimensions();

  const wanted = foldText(search.trim());
  const rows = wanted
    ? source.rows.filter((option) => foldText(labelOf(option)).includes(wanted))
    : source.rows;

  function take(option: Option | null) {
    onClose();
    if (option !== null) onPick(option);
  }

  return (
    <BottomSheet visible title={title} height={height * 0.6} onClose={onClose}>
      {searchHint ? (
        <View style={styles.search}>
          <SearchBar placeholder={searchHint} value={search} onChangeText={setSearch} />
        </View>
      ) : null}
      <RowList
        source={{ ...source, rows }}
        emptyText={wanted ? 'Không tìm thấy kết quả' : undefined}
        renderItem={(option) => (
          <PickerRow
            label={labelOf(option)}
            isPicked={marked !== null && source.keyOf(marked) === source.keyOf(option)}
            onPress={() => (confirmText ? setMarked(option) : take(option))}
          />
        )}
      />
      {confirmText ? (
        <View style={styles.foot}>
          <Button text={confirmText} onPress={() => take(marked)} />
        </View>
      ) : null}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', paddingHorizontal: pageInset, paddingVertical: 10 },
  foot: { paddingHorizontal: pageInset, paddingBottom: 6 },
});
