import { graphql } from 'relay-runtime';

import type { StoreListPogQuery } from '@/__generated__/StoreListPogQuery.graphql';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';
import type { StoreRecord } from '@/store/user/Employee';

import { StorePicker } from './StorePicker';

const query = graphql`
  query StoreListPogQuery {
    ...StoreListPogFragment_query @relay(mask: false)
  }
`;

graphql`
  fragment StoreListPogFragment_query on Query {
    store(app: Employee, order_by: manual) {
      db_id
      name
      address
      district
      province
      code
      latitude
      longitude
      status
      open_time
      close_time
      priority
    }
  }
`;

/** Finds stores for their planograms, among all that the service gives at once. */
export function StoreListPogScreen() {
  const { params } = useRoute<'StoreListPog'>();
  const stores = useGraphQuery<StoreListPogQuery>(query, {});
  const rows = stores.data?.store as readonly StoreRecord[] | undefined;
  return (
    <StorePicker params={params} source={listOfQuery(stores, rows, ({ code, db_id }) => code ?? db_id)} />
  );
}
