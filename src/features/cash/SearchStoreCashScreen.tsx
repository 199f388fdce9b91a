import { graphql } from 'relay-runtime';

import { StoreCodeSearch } from '@/components/stores/StoreCodeSearch';
import { useRoute } from '@/navigation/useRoute';

const query = graphql`
  query SearchStoreCashScreenQuery($limit: Int, $page: Int, $code_like: String) {
    store(limit: $limit, page: $page, code_like: $code_like, app: Employee, order_by: manual) {
      ...FoundStore @relay(mask: false)
      address
      province
      district
      ward
    }
  }
`;

/** Finds the store whose cash is handed over, or whose orders are looked for. */
export function SearchStoreCashScreen() {
  const { params, goBack } = useRoute<'SEARCH_STORE_CASH_SCREEN'>();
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
