import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { listOfQuery } from '@/components/lists/listOfQuery';
import { RowList } from '@/components/lists/RowList';
import { SearchFrame } from '@/components/lists/SearchFrame';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useCallQuery } from '@/data/useCallQuery';
import { ProductRow } from '@/features/products/shared/ProductRow';
import { searchCatalogue } from '@/features/products/shared/searchCatalogue';
import { useAppDispatch } from '@/store/hooks';

import type { TransferKind } from '../TransferKind';
import { isTransferCode } from '../TransferOrder';
import { useTransferLookup } from './useTransferLookup';

/** Opens the transfer order whose code was typed; any other text finds products, and by them their orders. */
export function SearchTFByCodeScreen({ kind }: { kind: TransferKind }) {
  const [search, setSearch] = useState('');
  const wanted = isTransferCode(search) ? '' : search.trim();
  const found = useCallQuery(async () => (wanted ? searchCatalogue(wanted) : []), { wanted });
  const lookUp = useTransferLookup(kind);
  const dispatch = useAppDispatch();

  function start(text: string) {
    setSearch(text);
    if (isTransferCode(text)) void lookUp(text);
  }

  return (
    <SearchFrame value={search} onSearch={start} delay={null} placeholder="Nhập thông tin tìm kiếm" autoFocus>
      <Text color={Colors.warm_grey} style={styles.heading}>
        Kết quả tìm kiếm
      </Text>
      <RowList
        source={{ ...listOfQuery(found, found.data), keyOf: ({ erp_sku }) => erp_sku }}
        emptyText="Không tìm thấy kết quả"
        emptyIcon="magnify"
        renderItem={({ name, erp_sku }) => (
          <ProductRow
            product={{ name, erp_sku }}
            onPress={() => {
              Keyboard.dismiss();
              dispatch(kind.opens.ofProduct({ product: { name, erp_sku } }));
            }}
          />
        )}
      />
    </SearchFrame>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: pageInset, paddingVertical: 10, backgroundColor: Colors.gray_245_247_249 },
});
