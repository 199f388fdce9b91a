import { graphql } from 'relay-runtime';

import type { AppProductStockQuery } from '@/__generated__/AppProductStockQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';

import type { FindProduct } from './useProductLookup';

const query = graphql`
  query AppProductStockQuery($store_id: Int!, $sku_or_barcode: String!) {
    appProductStock(store_id: $store_id, sku_or_barcode: $sku_or_barcode) {
      db_id
      name
      erp_sku
      images
      productVariants {
        db_id
        unit
        unit_code
        price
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
export type FoundUnit = NonNullable<FoundProduct['productVariants']>[number];

/** In place of a store's id: wherever the chain has the product. */
const WHOLE_CHAIN = 0;

/** A product with its units and its places, for what is written down about it. */
export const findProduct: FindProduct<FoundProduct> = async (sku_or_barcode, store) =>
  (await runOperation<AppProductStockQuery>(query, { store_id: store?.db_id ?? WHOLE_CHAIN, sku_or_barcode }))
    .appProductStock;
