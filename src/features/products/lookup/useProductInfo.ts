import { useEffect } from 'react';

import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { findStoreProduct } from '../shared/findStoreProduct';
import { useProductLookup } from '../shared/useProductLookup';

const loadScreen = () => import('./ProductInfoScreen');

/** Opens all that is known of a product, by its code or SKU. */
export function useProductInfo(onOpened?: () => void) {
  const dispatch = useAppDispatch();
  // The product's screen is loaded while its code is being aimed at.
  useEffect(() => void loadScreen(), []);
  return useProductLookup({
    async find(code, store) {
      const appProductStock = await findStoreProduct(code, store);
      return appProductStock && { appProductStock, store };
    },
    onFound(found) {
      dispatch(actions.navProductDetailScanNew(found));
      onOpened?.();
    },
  });
}
