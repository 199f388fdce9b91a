import { useState } from 'react';
import { Keyboard } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { foldText } from '@/components/lists/foldText';
import { RowList } from '@/components/lists/RowList';
import { SearchFrame } from '@/components/lists/SearchFrame';
import { SearchRow } from '@/components/lists/SearchRow';
import { EmptyView } from '@/components/states/EmptyView';
import { useChainStores } from '@/components/stores/useChainStores';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useRoute } from '@/navigation/useRoute';
import type { StoreRecord } from '@/store/user/Employee';

const SHOWN_AT_FIRST = 6;

/** Finds one store of the chain by its code. */
export function SearchStoreSimpleScreen() {
  const { params, goBack } = useRoute<'SearchStoreSimpleScreen'>();
  const [search, setSearch] = useState('');
  const [showsAll, setShowsAll] = useState(false);
  const stores = useChainStores(search);

  const wanted = foldText(search.trim());
  const found = stores.rows.filter(({ code }) => foldText(code ?? '').includes(wanted));
  const shown = showsAll ? found : found.slice(0, SHOWN_AT_FIRST);

  function choose(store: StoreRecord) {
    Keyboard.dismiss();
    goBack();
    params.onSelectStore(store);
  }

  return (
    <SearchFrame autoFocus value={search} onSearch={setSearch} delay={0} placeholder="Nhập mã cửa hàng">
      {search ? (
        <RowList
          source={{ ...stores, rows: shown }}
          emptyText="Không tìm thấy cửa hàng"
          renderItem={(store, index) => (
            <>
              <SearchRow onPress={() => choose(store)}>
                <Icon materialIcon="magnify" size={24} color={Colors.warm_grey} />
                <Title style={{ flex: 1 }}>{store.code}</Title>
                <Icon materialIcon="arrow-top-right" size={24} color={Colors.warm_grey} />
              </SearchRow>
              {index === shown.length - 1 && shown.length < found.length ? (
                <SearchRow onPress={() => setShowsAll(true)}>
                  <Text size={FontSizes.medium}>
                    Xem tất cả{' '}
                    <Text face="bold" size={FontSizes.medium} color={Colors.primaryKeyColor}>
                      {found.length}
                    </Text>
                  </Text>
                </SearchRow>
              ) : null}
            </>
          )}
        />
      ) : (
        <EmptyView icon="store-search-outline" text="Tìm theo một phần của mã cửa hàng" />
      )}
    </SearchFrame>
  );
}
