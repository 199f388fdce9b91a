import { useRoute } from '@/navigation/useRoute';

import { ProductSearch } from '../shared/ProductSearch';
import { searchCatalogue } from '../shared/searchCatalogue';
import type { BasketProduct } from './Basket';

export interface BasketSearchParams {
  /** Gets the choice, and leaves this screen with the scanner below it. */
  selectedProduct: (product: BasketProduct) => void;
}

export const BasketSearchScreen = () => (
  <ProductSearch
    search={searchCatalogue}
    onPick={useRoute<'SEARCH_PRODUCT_NEAR_STORE_SCREEN'>().params.selectedProduct}
  />
);
