import { useRoute } from '@/navigation/useRoute';

import type { StoreProduct } from '../shared/StoreProduct';
import { ProductInfo } from './ProductInfo';

export interface ProductInfoParams {
  appProductStock?: StoreProduct;
}

/** All that is known of a product that was scanned or searched for. */
export function ProductInfoScreen() {
  const { appProductStock: product } = useRoute<'ProductDetailScanNew'>().params;
  return <ProductInfo product={product} units={product?.variants} />;
}
