import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { useRoute } from '@/navigation/useRoute';

import type { StoreProduct, StoreUnit } from '../shared/StoreProduct';
import { ProductInfo } from './ProductInfo';

export interface PlainProductInfoParams {
  appProductStock?: StoreProduct & { productVariants?: readonly StoreUnit[] | null };
}

/** The same without anything to do, for a record that names its units otherwise. */
export function PlainProductInfoScreen() {
  const { appProductStock: product } = useRoute<'ProductDetailNew'>().params;
  return <ProductInfo product={product} store={useOpenedStore()} units={product?.productVariants} />;
}
