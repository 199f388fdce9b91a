import type { ReactElement, Ref } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { FlatList, View } from 'react-native';

import { SearchBar } from '../inputs/SearchBar';
import { pageInset } from '@/config/theme/Shapes';
import { BottomSheet } from './BottomSheet';
import type { SheetHandle } from './useSheet';
import { useSheet } from './useSheet';

interface RSheetDataProps<Row> {
  ref2?: Ref<SheetHandle>;
  title: string;
  data: readonly Row[];
  renderItem: (row: ListRenderItemInfo<Row>) => ReactElement | null;
  onEndReached?: () => void;
  onClose?: () => void;
  height?: number;
  showSearch?: boolean;
  searchKey?: string;
  onChangeText?: (text: string) => void;
  onSubmitEditing?: () => void;
}

/** A list to choose from, which stays open until it is closed. */
export function RSheetData<Row>({
  ref2,
  title,
  data,
  renderItem,
  onEndReached,
  onClose,
  height = 300,
  showSearch = false,
  searchKey,
  onChangeText = () => undefined,
  onSubmitEditing,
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
      <FlatList
        data={data}
        renderItem={renderItem}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={{ paddingHorizontal: pageInset }}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onEndReached={onEndReached}
      />
    </BottomSheet>
  );
}
