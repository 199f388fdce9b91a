import { useState } from 'react';

import { ProductSearch } from '../shared/ProductSearch';
import { searchCatalogue } from '../shared/searchCatalogue';
import { useProductInfo } from './useProductInfo';

/** From a product's name to its price, stock and place. */
export function ProductInfoSearchScreen() {
  const [opened, setOpened] = useState(0);
  const showProduct = useProductInfo(() => setOpened(opened + 1));
  return (
    <ProductSearch
      // Whoever comes back from a product finds an empty field, and no keyboard over that product before.
      key={opened}
      autoFocus={opened === 0}
      search={searchCatalogue}
      onPick={({ erp_sku }) => showProduct(erp_sku ?? '')}
    />
  );
}
