import { useState } from 'react';

import { useRounds } from '@/components/utils/useRounds';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useReturn } from '@/navigation/useReturn';
import type { StoreRecord } from '@/store/user/Employee';

import { findStoreProduct } from '../shared/findStoreProduct';
import type { StoreProduct } from '../shared/StoreProduct';

/** A product as it was found, and later with the price and the stock of then: customers are told what stands there. */
export function useProductNow(found: StoreProduct | undefined, store: StoreRecord | null) {
  const [product, setProduct] = useState(found);
  const [hasFailed, setHasFailed] = useState(false);
  const beginRound = useRounds();

  async function reload() {
    if (!found?.erp_sku) return;
    const isLatest = beginRound();
    try {
      const now = await findStoreProduct(found.erp_sku, store);
      if (!isLatest()) return;
      if (now) setProduct(now);
      setHasFailed(false);
    } catch (error) {
      if (isLatest()) setHasFailed(!isAlreadyShown(error));
    }
  }
  useReturn(() => void reload());
  return { product, hasFailed, reload };
}
