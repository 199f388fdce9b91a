import { graphql } from 'relay-runtime';

import type { GetProductStockLocationQuery } from '@/__generated__/GetProductStockLocationQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';

export const productAtLocationQuery = graphql`
  query GetProductStockLocationQuery($warehouse: String!, $product_code: String!, $location_code: String!) {
    getProductStockLocation(
      warehouse: $warehouse
      product_code: $product_code
      location_code: $location_code
    ) {
      id
      db_id
      name
      erp_sku
      quantity
      unit
      product_code
      location_code
      images
      issue_type
      issue_request_id
      productWithBatch {
        id
        expire_date
        batch_id
        quantity
        unit
        location_code
      }
    }
  }
`;

/** A product's shelf: the codes may be the service's, or those that stand on package and shelf. */
export type Shelf = GetProductStockLocationQuery['variables'];
export type StockLocationProduct = NonNullable<
  GetProductStockLocationQuery['response']['getProductStockLocation']
>;

/** The product as the warehouse has it at this location now; nothing where it doesn't lie there. */
export const findProductAt = async (shelf: Shelf) =>
  (await runOperation<GetProductStockLocationQuery>(productAtLocationQuery, shelf)).getProductStockLocation;
