import { BarFrame } from '@/components/frame/BarFrame';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { GUIDE_PRODUCT_APP } from '@/features/help/shared/guides/GUIDE_PRODUCT_APP';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { useProductInfo } from './useProductInfo';

/** From a product's code to its price, stock and place. */
export function ProductScanScreen() {
  const showProduct = useProductInfo();
  const dispatch = useAppDispatch();
  return (
    <BarFrame title="Sản phẩm" guide={GUIDE_PRODUCT_APP}>
      <ScannerFrame
        hint="Hướng camera vào mã vạch hoặc QR để tiến hành tìm kiếm sản phẩm."
        placeholder="Nhập mã SKU hoặc tên sản phẩm"
        onSearch={() => dispatch(actions.navSearchProductInfo())}
        onCode={showProduct}
      />
    </BarFrame>
  );
}
