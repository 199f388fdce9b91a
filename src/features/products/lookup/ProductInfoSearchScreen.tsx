import { useState } from 'react';

import { useRoute } from '@/navigation/useRoute';

import { ProductSearch } from '../shared/ProductSearch';
import { searchCatalogue } from '../shared/searchCatalogue';
import { useFoundProduct } from './useFoundProduct';

/** From a product's name to its price, stock and place; or to its count. */
export function ProductInfoSearchScreen() {
  const { params } = useRoute<'SearchProductInfoScreen'>();
  const [opened, setOpened] = useState(0);
  const openProduct = useFoundProduct(params, () => setOpened(opened + 1));
  return (
    <ProductSearch
      // Whoever comes back from a product finds an empty field, and no keyboard over that product before.
      key={opened}
      autoFocus={opened === 0}
      search={searchCatalogue}
      onPick={({ erp_sku }) => openProduct(erp_sku ?? '')}
    />
  );
}
