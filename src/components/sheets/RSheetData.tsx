import type { ReactElement, Ref } from 'react';
import { FlatList, View } from 'react-native';

import { pageInset } from '@/config/theme/Shapes';

import { SearchBar } from '../inputs/SearchBar';
import type { ListSource } from '../lists/ListSource';
import { PagedList } from '../lists/PagedList';
import { BottomSheet } from './BottomSheet';
import type { SheetHandle } from './useSheet';
import { useSheet } from './useSheet';

interface Known<Row> {
  /** Rows that are simply there. */
  data: readonly Row[];
  onEndReached?: () => void;
}
interface Loaded<Row> {
  /** Rows that a service sends: the sheet shows their load, and offers a retry when it fails. */
  source: ListSource<Row>;
}

type RSheetDataProps<Row> = (Known<Row> | Loaded<Row>) & {
  ref2?: Ref<SheetHandle>;
  title: string;
  renderItem: (row: { item: Row; index: number }) => ReactElement | null;
  onClose?: () => void;
  height?: number;
  showSearch?: boolean;
  searchKey?: string;
  onChangeText?: (text: string) => void;
  onSubmitEditing?: () => void;
};

/** A list to choose from, which stays open until it is closed. No screen uses it. */
export function RSheetData<Row>({
  ref2,
  title,
  renderItem,
  onClose,
  height = 300,
  showSearch = false,
  searchKey,
  onChangeText = () => undefined,
  onSubmitEditing,
  ...rows
}: RSheetDataProps<Row>) {
  const { isOpen, close } = useSheet(ref2);
  const leave = () => {
    close();
    onClose?.();
  };
  return (
    <BottomSheet visible={isOpen} title={title} height={height} onClose={leave}>
      {showSearch && (
        <View style={{ flexDirection: 'row', paddingHorizontal: pageInset, paddingVertical: 10 }}>
          <SearchBar
            placeholder="Nhập tên"
            value={searchKey}
            returnKeyType="search"
            onChangeText={onChangeText}
            onSubmitEditing={onSubmitEditing}
          />
        </View>
      )}
      {'source' in rows ? (
        <PagedList source={rows.source} renderItem={(item, index) => renderItem({ item, index })} />
      ) : (
        <FlatList
          data={rows.data}
          renderItem={renderItem}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={{ paddingHorizontal: pageInset }}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          onEndReached={rows.onEndReached}
        />
      )}
    </BottomSheet>
  );
}
