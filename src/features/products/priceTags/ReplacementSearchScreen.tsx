import { useRoute } from '@/navigation/useRoute';

import { ProductSearch } from '../shared/ProductSearch';
import { searchReplacements, type Replacement } from './priceTagCalls';

export interface ReplacementSearchParams {
  /** Gets the choice. The screen has gone back by then. */
  onSelectProduct: (product: Replacement) => void;
}

export function ReplacementSearchScreen() {
  const { params, goBack } = useRoute<'SEARCH_PRODUCT_REPLACEMENT_SCREEN'>();
  return (
    <ProductSearch
      hasPictures
      title="Tìm kiếm Sản Phẩm"
      hint="Nhập tên, mã SKU cần tìm"
      delay={200}
      moreText="Chưa đúng sản phẩm? Bạn gõ thêm tên hoặc mã SKU."
      search={searchReplacements}
      onPick={(product) => {
        goBack();
        params.onSelectProduct(product);
      }}
    />
  );
}
