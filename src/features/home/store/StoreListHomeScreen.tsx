import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { StoreListHomeScreenQuery } from '@/__generated__/StoreListHomeScreenQuery.graphql';
import { useRoute } from '@/navigation/useRoute';
import { BarFrame } from '@/components/frame/BarFrame';
import { RowList } from '@/components/lists/RowList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { StoreListItem } from '@/components/stores/StoreListItem';
import type { StoreRecord } from '@/store/user/Employee';

export interface StoreListHomeParams {
  onSelected?: (store: StoreRecord) => void;
}

/** The whole chain, to pick the store to work in. */
export function StoreListHomeScreen() {
  const { params, goBack } = useRoute<'STORE_LIST_HOME_SCREEN'>();
  const [keySearch, setKeySearch] = useState('');
  const stores = usePagedQuery<StoreListHomeScreenQuery>(query, { code_like: keySearch }, { limit: 10 });

  return (
    <BarFrame title="Danh sách cửa hàng">
      <SearchField value={keySearch} onSearch={setKeySearch} placeholder="Nhập mã cửa hàng cần tìm" />
      <RowList
        source={stores}
        emptyText="Không tìm thấy cửa hàng"
        renderItem={(store) => (
          <StoreListItem
            item={store}
            onPress={() => {
              params.onSelected?.(store as StoreRecord);
              goBack();
            }}
          />
        )}
      />
    </BarFrame>
  );
}

const query = graphql`
  query StoreListHomeScreenQuery($page: Int, $limit: Int, $code_like: String) {
    store(limit: $limit, page: $page, code_like: $code_like, app: Employee, order_by: manual) {
      ...StoreFields @relay(mask: false)
    }
  }
`;
