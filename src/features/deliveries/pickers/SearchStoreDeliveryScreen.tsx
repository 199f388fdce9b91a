import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { SearchStoreDeliveryScreenQuery } from '@/__generated__/SearchStoreDeliveryScreenQuery.graphql';
import { Icon } from '@/components/icons/Icon';
import { HighlightedText } from '@/components/lists/HighlightedText';
import { PagedList } from '@/components/lists/PagedList';
import { SearchFrame } from '@/components/lists/SearchFrame';
import { SearchRow } from '@/components/lists/SearchRow';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { storePlace } from '@/components/stores/StoreListItem';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useRoute } from '@/navigation/useRoute';
import type { StoreRecord } from '@/store/user/Employee';

const query = graphql`
  query SearchStoreDeliveryScreenQuery($limit: Int, $page: Int, $code_like: String) {
    store(limit: $limit, page: $page, code_like: $code_like) {
      name
      code
      db_id
      address
      province
      district
      ward
      areaManagers {
        db_id
        name
        email
        employee_id
      }
      storeManagers {
        db_id
        name
        email
        employee_id
      }
    }
  }
`;

export interface StoreSearchParams {
  /** Gets the chosen store, once the search has gone back. */
  onSelectStore: (store: StoreRecord) => void;
}

/** Finds one store by a part of its code, at the service. */
export function SearchStoreDeliveryScreen() {
  const { params, goBack } = useRoute<'SEARCH_STORE_DELIVERY_SCREEN'>();
  const [search, setSearch] = useState('');
  const stores = usePagedQuery<SearchStoreDeliveryScreenQuery>(query, { code_like: search }, { limit: 50 });

  function choose(store: StoreRecord) {
    Keyboard.dismiss();
    goBack();
    params.onSelectStore(store);
  }

  return (
    <SearchFrame autoFocus value={search} onSearch={setSearch} delay={300} placeholder="Nhập mã cửa hàng">
      <PagedList
        source={{ ...stores, rows: stores.rows as readonly StoreRecord[], keyOf: ({ db_id }) => db_id }}
        emptyText="Không có kết quả tìm kiếm"
        renderItem={(store) => (
          <SearchRow onPress={() => choose(store)}>
            <Icon materialIcon="magnify" size={24} color={Colors.warm_grey} />
            <View style={styles.texts}>
              <Text size={FontSizes.medium} color={Colors.dark}>
                {storePlace(store)}
              </Text>
              <HighlightedText text={store.code} search={search} color={Colors.warm_grey} />
            </View>
          </SearchRow>
        )}
      />
    </SearchFrame>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: 2 } });
