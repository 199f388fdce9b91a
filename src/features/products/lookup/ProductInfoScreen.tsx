import { Button } from '@/components/buttons/Button';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { StoreProduct } from '../shared/StoreProduct';
import { ProductInfo } from './ProductInfo';

export interface ProductInfoParams {
  appProductStock?: StoreProduct;
}

/** All that is known of a product that was scanned or searched for. */
export function ProductInfoScreen() {
  const { appProductStock: product } = useRoute<'ProductDetailScanNew'>().params;
  const dispatch = useAppDispatch();
  return (
    <ProductInfo product={product} units={product?.variants}>
      <Button
        text="Thay thế sản phẩm"
        outlined
        materialIcon="tag-outline"
        onPress={() =>
          product &&
          dispatch(
            actions.navChangeScreen({ screenName: 'PRODUCT_REPLACEMENT_SCREEN', appProductStock: product }),
          )
        }
      />
    </ProductInfo>
  );
}
