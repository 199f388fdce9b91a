import { useState } from 'react';
import { Keyboard } from 'react-native';
import { graphql } from 'relay-runtime';

import type { SearchStoreScreenQuery } from '@/__generated__/SearchStoreScreenQuery.graphql';
import { Icon } from '@/components/icons/Icon';
import { HighlightedText } from '@/components/lists/HighlightedText';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { SearchFrame } from '@/components/lists/SearchFrame';
import { SearchRow } from '@/components/lists/SearchRow';
import { EmptyView } from '@/components/states/EmptyView';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

const query = graphql`
  query SearchStoreScreenQuery($limit: Int, $page: Int, $code_like: String) {
    store(code_like: $code_like, limit: $limit, page: $page) {
      name
      code
      db_id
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

const nothingFound = 'Không có kết quả tìm kiếm';

/** Finds the store whose sales are wanted, by its code. */
export function SearchStoreScreen() {
  const [code_like, setCode] = useState('');
  const found = useGraphQuery<SearchStoreScreenQuery>(
    query,
    { limit: 50, page: 1, code_like },
    { skip: !code_like },
  );
  const dispatch = useAppDispatch();

  function choose(store: StoreRecord) {
    Keyboard.dismiss();
    dispatch(actions.replaceScreen({ routeName: 'CHART_STORE_SALE_STORE_SUPPORT', params: { store } }));
  }

  return (
    <SearchFrame autoFocus value={code_like} onSearch={setCode} delay={300} placeholder="Nhập mã cửa hàng">
      {code_like ? (
        <PagedList
          source={listOfQuery(found, found.data?.store as StoreRecord[] | undefined, ({ db_id }) => db_id)}
          emptyText={nothingFound}
          emptyIcon="magnify"
          renderItem={(store) => (
            <SearchRow onPress={() => choose(store)}>
              <Icon materialIcon="magnify" size={20} color={Colors.warm_grey} />
              <HighlightedText
                text={store.code}
                search={code_like}
                size={FontSizes.medium}
                color={Colors.dark}
                style={{ flex: 1 }}
              />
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
