import { Button } from '@/components/buttons/Button';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import type { StoreProduct } from '../shared/StoreProduct';
import { ProductInfo } from './ProductInfo';
import { useCountInAudit } from './useCountInAudit';
import { useProductNow } from './useProductNow';

export interface ProductInfoParams {
  appProductStock?: StoreProduct;
  /** Where it was found, if not in the whole chain. */
  store?: StoreRecord | null;
}

/** All that is known of a product that was scanned or searched for. */
export function ProductInfoScreen() {
  const { appProductStock, store: foundIn = null } = useRoute<'ProductDetailScanNew'>().params;
  const { product, store, hasFailed, reload } = useProductNow(appProductStock, foundIn);
  const dispatch = useAppDispatch();
  const countInAudit = useCountInAudit();
  return (
    <ProductInfo
      product={product}
      store={store}
      units={product?.variants}
      head={hasFailed ? <LoadFailedRow onRetry={() => void reload()} /> : null}
    >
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
