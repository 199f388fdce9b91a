import { graphql } from 'relay-runtime';

import { StoreCodeSearch } from '@/components/stores/StoreCodeSearch';
import { useRoute } from '@/navigation/useRoute';

const query = graphql`
  query SearchStoreDeliveryScreenQuery($limit: Int, $page: Int, $code_like: String) {
    store(limit: $limit, page: $page, code_like: $code_like) {
      ...FoundStore @relay(mask: false)
      address
      province
      district
      ward
    }
  }
`;

export function SearchStoreDeliveryScreen() {
  const { params, goBack } = useRoute<'SEARCH_STORE_DELIVERY_SCREEN'>();
  return (
    <StoreCodeSearch
      query={query}
      onChoose={(store) => {
        goBack();
        params.onSelectStore(store);
      }}
    />
  );
}
