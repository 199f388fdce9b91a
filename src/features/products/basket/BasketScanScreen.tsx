import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { findProduct } from '../shared/findProduct';
import { useProductLookup } from '../shared/useProductLookup';
import type { BasketProduct } from './Basket';

export interface BasketScanParams {
  /** Gets the product. The basket is on top again by then. */
  selectedProduct: (product: BasketProduct) => void;
}

/** Finds the next product of the basket by its code, or by its name. */
export function BasketScanScreen() {
  const { params, goBack } = useRoute<'SCAN_PRODUCT_NEAR_STORE_SCREEN'>();
  const dispatch = useAppDispatch();

  function take(product: BasketProduct) {
    goBack();
    params.selectedProduct(product);
  }

  const search = () =>
    dispatch(
      actions.navChangeScreen({ screenName: 'SEARCH_PRODUCT_NEAR_STORE_SCREEN', selectedProduct: take }),
    );

  return (
    <ScreenFrame title="Scan sản phẩm">
      <ScannerFrame
        hint="Hướng camera vào mã vạch hoặc QR"
        placeholder="Nhập mã SKU hoặc tên sản phẩm"
        onSearch={search}
        onCode={useProductLookup({ find: findProduct, onFound: take })}
      />
    </ScreenFrame>
  );
}
