import { useState } from 'react';

import { APPROVED } from '@/config/auditStatus';
import { ProductSearch } from '@/features/products/shared/ProductSearch';
import { searchCatalogue } from '@/features/products/shared/searchCatalogue';

import { countOrResult, useOpenAuditProduct } from '../shared/useOpenAuditProduct';

/** From a product's name to its count. */
export function AuditSearchScreen() {
  const [opened, setOpened] = useState(0);
  const openProduct = useOpenAuditProduct();
  return (
    <ProductSearch
      // Whoever comes back from a product finds an empty field.
      key={opened}
      autoFocus={opened === 0}
      search={searchCatalogue}
      onPick={({ db_id: product_id }) =>
        void openProduct(
          { product_id },
          {
            screenOf: ({ status }) => countOrResult(status !== APPROVED),
            onOpened: () => setOpened(opened + 1),
          },
        )
      }
    />
  );
}
