import { ProductSearch } from '@/features/products/shared/ProductSearch';
import { searchCatalogue, type CatalogueProduct } from '@/features/products/shared/searchCatalogue';
import { useRoute } from '@/navigation/useRoute';

export interface SearchProductParams {
  /** Gets the product that was pressed. The screen has gone back by then. */
  selectedProduct: (product: CatalogueProduct) => void;
}

/** Finds a product of the chain for a line of a prescription. */
export function SearchProductInPrescription() {
  const { params, goBack } = useRoute<'SEARCH_PRODUCT_IN_PRESCRIPTION_SCREEN'>();
  return (
    <ProductSearch
      search={searchCatalogue}
      onPick={(product) => {
        goBack();
        params.selectedProduct(product);
      }}
    />
  );
}
