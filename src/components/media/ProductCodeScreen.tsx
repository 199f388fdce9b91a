import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { useRoute } from '@/navigation/useRoute';

import { ScannerFrame } from './ScannerFrame';

/** Reads the code of one product and hands it to the screen that asked. */
export function ProductCodeScreen() {
  const { params, goBack } = useRoute<'PRODUCT_SCAN_REPORT_OOS'>();
  return (
    <ScreenFrame title="Kiểm kê">
      <ScannerFrame
        hint="Hướng camera vào mã vạch hoặc QR để tiến hành kiểm kê sản phẩm."
        onCode={(code) => {
          goBack();
          params.onScanProduct(code);
        }}
      />
    </ScreenFrame>
  );
}
