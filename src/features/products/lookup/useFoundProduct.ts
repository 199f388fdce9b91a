import { useCountLookup } from '@/features/stockCount/shared/useCountLookup';

import { useProductInfo } from './useProductInfo';

export interface ProductSearchParams {
  /** Why a product is looked for: to be shown, or to be counted for the current count of the store. */
  type: 'product' | 'checksum';
}

/** Finds a product by its code or SKU, and opens it for what it is wanted for. */
export function useFoundProduct({ type }: ProductSearchParams, onOpened?: () => void) {
  const showProduct = useProductInfo(onOpened);
  const countProduct = useCountLookup(onOpened);
  return type === 'checksum' ? countProduct : showProduct;
}
