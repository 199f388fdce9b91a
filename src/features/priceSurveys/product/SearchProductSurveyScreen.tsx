import { graphql } from 'relay-runtime';

import type { SearchProductSurveyScreenQuery } from '@/__generated__/SearchProductSurveyScreenQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { ProductSearch } from '@/features/products/shared/ProductSearch';
import { useRoute } from '@/navigation/useRoute';

const query = graphql`
  query SearchProductSurveyScreenQuery($limit: Int, $page: Int, $search: String) {
    openAppProduct(limit: $limit, page: $page, search: $search) {
      db_id
      name
      images
      erp_sku
      productVariants {
        db_id
        unit
        price
        unit_code
      }
    }
  }
`;

const searchProducts = async (search: string) =>
  (await runOperation<SearchProductSurveyScreenQuery>(query, { limit: 256, page: 1, search }))
    .openAppProduct ?? [];

/** Finds the product of a new price survey by its name. */
export const SearchProductSurveyScreen = () => (
  <ProductSearch
    hasPictures
    listsAll
    title="Tìm kiếm Sản Phẩm"
    hint="Nhập tên, mã SKU cần tìm"
    delay={200}
    search={searchProducts}
    onPick={useRoute<'SearchProductSurveyScreen'>().params.onSelectProduct}
  />
);
