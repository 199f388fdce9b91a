import { useState } from 'react';

import { useReturn } from '@/navigation/useReturn';

import { findAuditProduct } from './findAuditProduct';
import type { ProductOfStore } from './StoreAuditItemUtils';
import { useAuditNews } from './useAuditNews';

/** A product as it was found, or as it stands since a count or an approval. */
export function useProductNow<Product extends ProductOfStore>(found: Product): Product {
  const [now, setNow] = useState<object>({});
  const { store, product_id } = found;

  /** If that fails too, the next change finds out. What it tells meanwhile is newer. */
  function reload() {
    findAuditProduct({ store_id: store.db_id, product_id }).then(
      (product) => product && setNow((held) => (held === now ? product : held)),
      () => {},
    );
  }

  useAuditNews((changed) => {
    const news = changed.find((product) => product.product_id === product_id);
    if (news) setNow(news);
    else if (changed.length === 0) reload();
  });
  useReturn(reload);
  return { ...found, ...now };
}
