import { graphql } from 'relay-runtime';

import type { AppProductStockQuery } from '@/__generated__/AppProductStockQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';

const productQuery = graphql`
  query AppProductStockQuery($store_id: Int!, $sku_or_barcode: String!) {
    appProductStock(store_id: $store_id, sku_or_barcode: $sku_or_barcode) {
      db_id
      name
      erp_sku
      productVariants {
        db_id
        unit
        min
        max
      }
      productDisplays {
        shelf_row
        shelf_column
      }
    }
  }
`;

export type FoundProduct = NonNullable<AppProductStockQuery['response']['appProductStock']>;
export type ProductUnit = NonNullable<FoundProduct['productVariants']>[number];

/** In place of a store's id: wherever the chain has the product. */
export const WHOLE_CHAIN = 0;

export const findProduct = async (variables: AppProductStockQuery['variables']) =>
  (await runOperation<AppProductStockQuery>(productQuery, variables)).appProductStock;
