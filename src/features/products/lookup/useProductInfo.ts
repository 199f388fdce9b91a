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
    find: findStoreProduct,
    onFound(appProductStock) {
      dispatch(actions.navProductDetailScanNew({ appProductStock }));
      onOpened?.();
    },
  });
}
