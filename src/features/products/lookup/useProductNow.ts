import { useState } from 'react';

import { useRealStore } from '@/components/stores/useRealStore';
import { useOnChange } from '@/components/utils/useOnChange';
import { useRounds } from '@/components/utils/useRounds';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useReturn } from '@/navigation/useReturn';
import type { StoreRecord } from '@/store/user/Employee';

import { findStoreProduct } from '../shared/findStoreProduct';
import type { StoreProduct } from '../shared/StoreProduct';

/**
 * A product as it was found, and later with the price and the stock of then, in the store to which the employee has
 * moved: customers are told what stands there.
 */
export function useProductNow(found: StoreProduct | undefined, foundIn: StoreRecord | null) {
  const ownStore = useRealStore();
  const store = foundIn && ownStore;
  const [shown, setShown] = useState({ product: found, store: foundIn ?? ownStore });
  const [hasFailed, setHasFailed] = useState(false);
  const beginRound = useRounds();

  async function reload() {
    if (!found?.erp_sku) return;
    const isLatest = beginRound();
    try {
      const now = await findStoreProduct(found.erp_sku, store);
      if (!isLatest()) return;
      if (now) setShown({ product: now, store: ownStore });
      setHasFailed(false);
    } catch (error) {
      if (isLatest()) setHasFailed(!isAlreadyShown(error));
    }
  }
  useReturn(() => void reload());
  useOnChange(store?.db_id, () => void reload());
  return { ...shown, hasFailed, reload };
}
