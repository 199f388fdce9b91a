import { graphql } from 'relay-runtime';

import type { ProductSearchQuery } from '@/__generated__/ProductSearchQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import type { RowOf } from '@/store/kit/RowOf';

const query = graphql`
  query ProductSearchQuery($search: String!) {
    appProduct(search: $search, limit: 10) {
      db_id
      name
      erp_sku
      images
      smallest_unit {
        web_name
      }
      productVariants {
        db_id
        unit
      }
    }
  }
`;

export type CatalogueProduct = RowOf<ProductSearchQuery, 'appProduct'>;

/** The products of the whole chain whose name or SKU holds the text. */
export const searchCatalogue = async (search: string) =>
  (await runOperation<ProductSearchQuery>(query, { search })).appProduct ?? [];
