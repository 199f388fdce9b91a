import { graphql } from 'relay-runtime';

import type { FinanceCheckInventoryProductsCouchDBQuery } from '@/__generated__/FinanceCheckInventoryProductsCouchDBQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import type { RowOf } from '@/store/kit/RowOf';

/** The units go without their `id`: with one, the same unit of two products would share a quantity. */
export const productsQuery = graphql`
  query FinanceCheckInventoryProductsCouchDBQuery($couchdb_db_name: String!, $product_ids: [String]!) {
    financeCheckInventoryProductsCouchDB(couchdb_db_name: $couchdb_db_name, product_ids: $product_ids) {
      id
      created_at
      erp_name
      erp_sku
      image
      productVariants {
        db_id
        unit
      }
      count_quantity {
        unit
        quantity
      }
      status
      note_check
      tracking_ids
    }
  }
`;

/** A product that was counted in a region. `count_quantity` goes by the order of `productVariants`. */
export type AuditedProduct = RowOf<
  FinanceCheckInventoryProductsCouchDBQuery,
  'financeCheckInventoryProductsCouchDB'
>;

/** The products as they are now. Screens that show them hear of it too. */
export const findProducts = async (wanted: FinanceCheckInventoryProductsCouchDBQuery['variables']) =>
  (await runOperation<FinanceCheckInventoryProductsCouchDBQuery>(productsQuery, wanted))
    .financeCheckInventoryProductsCouchDB ?? [];
