import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRoute } from '@/navigation/useRoute';
import { Colors } from '@/config/theme/Colors';

import { IconButton } from '../buttons/IconButton';
import { BarFrame } from '../frame/BarFrame';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { foldText } from './foldText';
import type { ListSource, RowKey } from './ListSource';
import { RowList } from './RowList';
import { PickerRow } from './PickerRow';
import { SearchField } from './SearchField';

interface PickOne<Row> {
  /** Gets the row that was pressed. The screen has gone back by then. */
  onPick: (row: Row) => void;
  /** Given when the service does the search: the text in force, and what takes the next one. */
  serviceSearch?: Pick<ComponentProps<typeof SearchField>, 'value' | 'onSearch' | 'delay' | 'autoFocus'>;
  /** Further buttons, at the right of the bar. */
  rightView?: ReactNode;
}
interface PickSeveral<Row> {
  /** Gets the ticked rows, in the order of the list. The screen has gone back by then. */
  onPickSeveral: (rows: readonly Row[]) => void;
}

type Props<Row> = (PickOne<Row> | PickSeveral<Row>) & {
  title: string;
  source: ListSource<Row>;
  labelOf: (row: Row) => string | null | undefined;
  noteOf?: (row: Row) => string | null | undefined;
  /** Draws a row whose label is not enough. */
  renderRow?: (row: Row, isPicked: boolean, onPress: () => void) => ReactNode;
  /** What was chosen before; it stands first. */
  picked?: readonly Row[];
  /** The search field's placeholder: rows are found by their label, in any case and without diacritics. */
  searchHint?: string;
  /** For a source that has more to offer for what is typed. */
  onSearch?: (text: string) => void;
  emptyText?: string;
};

/** A screen to choose one or several rows of a list. The way back hands nothing over. */
export function PickerScreen<Row>({
  title,
  source,
  labelOf,
  noteOf,
  renderRow,
  picked: pickedBefore = [],
  searchHint,
  onSearch,
  emptyText,
  ...choice
}: Props<Row>) {
  const { goBack } = useRoute();
  const [search, setSearch] = useState('');
  /** Null until a tick was set or taken away. */
  const [ticked, setTicked] = useState<ReadonlySet<RowKey> | null>(null);

  const { keyOf } = source;
  const pickedKeys = ticked ?? new Set(pickedBefore.map(keyOf));
  const isSeveral = 'onPickSeveral' in choice;
  const serviceSearch = isSeveral ? undefined : choice.serviceSearch;
  const isPicked = (row: Row) => pickedKeys.has(keyOf(row));

  const byKey = new Map(source.rows.map((row) => [keyOf(row), row]));
  const first = pickedBefore.flatMap((row) => byKey.get(keyOf(row)) ?? (source.isWhole ? [] : [row]));
  first.forEach((row) => byKey.delete(keyOf(row)));
  const listed = [...first, ...byKey.values()];
  const chosen = listed.filter(isPicked);

  // Folded once for the whole list, not again with every letter: it may hold a thousand rows.
  const texts = listed.map((row) => foldText(labelOf(row) ?? ''));
  const wanted = foldText(search.trim());
  const found = listed.filter((_, index) => texts[index]?.includes(wanted));

  function searchFor(text: string) {
    setSearch(text);
    onSearch?.(text);
  }

  function press(row: Row) {
    if (isSeveral) {
      const keys = new Set(pickedKeys);
      if (!keys.delete(keyOf(row))) keys.add(keyOf(row));
      setTicked(keys);
    } else {
      goBack();
      choice.onPick(row);
    }
  }

  function finish() {
    goBack();
    // Before anything has arrived, there was only what had been chosen before to take back.
    if (isSeveral && (source.isLoaded || ticked)) choice.onPickSeveral(chosen);
  }

  return (
    <BarFrame
      title={title}
      rightView={
        isSeveral ? (
          <IconButton materialIcon="check" label="Xong" size={30} color={Colors.white} onPress={finish} />
        ) : (
          choice.rightView
        )
      }
    >
      <View style={styles.tools}>
        {searchHint ? (
          <View style={styles.search}>
            <SearchField
              placeholder={searchHint}
              {...(serviceSearch ?? { value: search, onSearch: searchFor, delay: 0 })}
            />
          </View>
        ) : null}
        {isSeveral ? (
          <Touchable
            disabled={pickedKeys.size === 0}
            onPress={() => setTicked(new Set())}
            style={styles.clear}
          >
            <Text face="medium" color={pickedKeys.size > 0 ? Colors.blue : Colors.warm_grey}>
              {chosen.length > 0 ? `Bỏ chọn (${chosen.length})` : 'Bỏ chọn'}
            </Text>
          </Touchable>
        ) : null}
      </View>
      <RowList
        // What is found starts at the top, however far down the list stood.
        key={wanted}
        source={{ ...source, rows: found }}
        emptyText={wanted || serviceSearch?.value ? 'Không tìm thấy kết quả' : emptyText}
        renderItem={(row) =>
          renderRow ? (
            renderRow(row, isPicked(row), () => press(row))
          ) : (
            <PickerRow
              label={labelOf(row)}
              note={noteOf?.(row)}
              isPicked={isPicked(row)}
              isSeveral={isSeveral}
              onPress={() => press(row)}
            />
          )
        }
      />
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.white },
  search: { flex: 1 },
  clear: { minHeight: 44, marginLeft: 'auto', paddingHorizontal: 12, justifyContent: 'center' },
});
