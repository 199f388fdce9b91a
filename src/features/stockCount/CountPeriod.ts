import { graphql } from 'relay-runtime';

import type { CheckSumQuery } from '@/__generated__/CheckSumQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

graphql`
  fragment CountPeriod on StoreCheckInventory {
    db_id
    code
    start_time
    end_time
    product_quantity
    count_product_quantity
    correct_product_quantity
    storeCheckInventoryUsers {
      user {
        name
        employee_id
      }
    }
  }
`;

/** The days in which a store counts its whole stock once. */
export type CountPeriod = RowOf<CheckSumQuery, 'storeCheckInventory'>;

/** How many products are still to be counted, how many are, and of how many less was found than the ERP holds. */
export function progressOf({
  product_quantity,
  count_product_quantity,
  correct_product_quantity,
}: Pick<CountPeriod, 'product_quantity' | 'count_product_quantity' | 'correct_product_quantity'>) {
  const all = product_quantity ?? 0;
  const counted = count_product_quantity ?? 0;
  return {
    all,
    left: Math.max(0, all - counted),
    counted,
    lost: Math.max(0, counted - (correct_product_quantity ?? counted)),
  };
}
