import { graphql } from 'relay-runtime';

import type { CheckSumStockDetailQuery } from '@/__generated__/CheckSumStockDetailQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';

export const lineQuery = graphql`
  query CheckSumStockDetailQuery($id: Int, $sku: String, $check_id: Int) {
    storeCheckInventoryItem(check_id: $check_id, id: $id, sku: $sku) {
      ...stockCountWorkers_line @relay(mask: false)
      count_stock_quantity
      stock_quantity
    }
  }
`;

/** A product of a period as the service has it now; by its code, that may be one that is not on the list yet. */
export const askForLine = async (wanted: CheckSumStockDetailQuery['variables']) =>
  (await runOperation<CheckSumStockDetailQuery>(lineQuery, wanted)).storeCheckInventoryItem?.[0];
