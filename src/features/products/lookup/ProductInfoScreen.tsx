import { Button } from '@/components/buttons/Button';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { StoreProduct } from '../shared/StoreProduct';
import { ProductInfo } from './ProductInfo';
import { useCountInAudit } from './useCountInAudit';

export interface ProductInfoParams {
  appProductStock?: StoreProduct;
}

/** All that is known of a product that was scanned or searched for. */
export function ProductInfoScreen() {
  const { appProductStock: product } = useRoute<'ProductDetailScanNew'>().params;
  const dispatch = useAppDispatch();
  const countInAudit = useCountInAudit();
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
      <Button
        text="Kiểm kê"
        materialIcon="clipboard-check-outline"
        onPress={() => product && countInAudit(product.id)}
      />
    </ProductInfo>
  );
}
