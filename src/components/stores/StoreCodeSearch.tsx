import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { GraphQLTaggedNode } from 'relay-runtime';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import type { StoreRecord } from '@/store/user/Employee';

import { Icon } from '../icons/Icon';
import { HighlightedText } from '../lists/HighlightedText';
import { listOfQuery } from '../lists/listOfQuery';
import { RowList } from '../lists/RowList';
import { SearchFrame } from '../lists/SearchFrame';
import { SearchRow } from '../lists/SearchRow';
import { EmptyView } from '../states/EmptyView';
import { Text } from '../Text';
import { storePlace } from './StoreListItem';

interface StoreQuery {
  variables: { limit: number; page: number; code_like: string };
  response: { store?: readonly StoreRecord[] | null };
}

/** Of a route that finds a store and goes back. */
export interface StoreSearchParams {
  onSelectStore: (store: StoreRecord) => void;
}

interface Props {
  /** Asks for `store` by `limit`, `page` and `code_like`. */
  query: GraphQLTaggedNode;
  onChoose: (store: StoreRecord) => void;
}

const nothingFound = 'Không có kết quả tìm kiếm';

/** A screen that finds one store by a part of its code, at the service. */
export function StoreCodeSearch({ query, onChoose }: Props) {
  const [code_like, setCode] = useState('');
  const found = useGraphQuery<StoreQuery>(query, { limit: 50, page: 1, code_like }, { skip: !code_like });

  function choose(store: StoreRecord) {
    Keyboard.dismiss();
    onChoose(store);
  }

  return (
    <SearchFrame autoFocus value={code_like} onSearch={setCode} delay={300} placeholder="Nhập mã cửa hàng">
      {code_like ? (
        <RowList
          source={listOfQuery(found, found.data?.store, ({ db_id }) => db_id)}
          emptyText={nothingFound}
          emptyIcon="magnify"
          renderItem={(store) => (
            <SearchRow onPress={() => choose(store)}>
              <Icon materialIcon="magnify" size={20} color={Colors.warm_grey} />
              <View style={styles.texts}>
                {storePlace(store) ? (
                  <Text size={FontSizes.medium} color={Colors.dark}>
                    {storePlace(store)}
                  </Text>
                ) : null}
                <HighlightedText text={store.code} search={code_like} color={Colors.dark} />
              </View>
              <Icon materialIcon="arrow-top-right" size={20} color={Colors.dark} />
            </SearchRow>
          )}
        />
      ) : (
        <EmptyView icon="magnify" text={nothingFound} />
      )}
    </SearchFrame>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: 2 } });
