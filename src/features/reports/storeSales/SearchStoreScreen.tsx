import { graphql } from 'relay-runtime';

import { StoreCodeSearch } from '@/components/stores/StoreCodeSearch';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

const query = graphql`
  query SearchStoreScreenQuery($limit: Int, $page: Int, $code_like: String) {
    store(code_like: $code_like, limit: $limit, page: $page) {
      ...FoundStore @relay(mask: false)
    }
  }
`;

/** Finds the store whose sales are wanted. */
export function SearchStoreScreen() {
  const dispatch = useAppDispatch();
  return (
    <StoreCodeSearch
      query={query}
      onChoose={(store) =>
        dispatch(actions.replaceScreen({ routeName: 'CHART_STORE_SALE_STORE_SUPPORT', params: { store } }))
      }
    />
  );
}
