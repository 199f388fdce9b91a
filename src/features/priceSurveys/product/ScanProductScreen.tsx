import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { findProduct } from '@/features/products/shared/findProduct';
import { useProductLookup } from '@/features/products/shared/useProductLookup';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { SurveyProduct } from './SurveyProduct';

/** Finds the product of a new price survey by its code, or by its name. */
export function ScanProductScreen() {
  const { params, goBack } = useRoute<'ScanProductScreen'>();
  const dispatch = useAppDispatch();

  function take(product: SurveyProduct) {
    goBack();
    params.onSelectProduct(product);
  }

  return (
    <ScreenFrame title="Kiểm tra sản phẩm">
      <ScannerFrame
        hint="Hướng camera vào mã vạch hoặc QR để tiến hành kiểm tra sản phẩm."
        placeholder="Tìm sản phẩm"
        onSearch={() => dispatch(actions.navSearchProductSurveyScreen({ onSelectProduct: take }))}
        onCode={useProductLookup({ find: findProduct, onFound: take, isStoreless: true })}
      />
    </ScreenFrame>
  );
}
