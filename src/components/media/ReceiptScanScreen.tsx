import { useRoute } from '@/navigation/useRoute';
import { BarFrame } from '@/components/frame/BarFrame';
import { useAppSelector } from '@/store/hooks';

import { ScannerFrame } from './ScannerFrame';

/** Reads the code of a receipt, an order, a transfer or a doctor. */
export function ReceiptScanScreen() {
  const { params, goBack } = useRoute<'ReceiptScanScreen'>();
  const isProductOpen = useAppSelector((state) => state.productDetail.dataDetail !== null);
  const kind = params.type === 'doctor' ? 'bác sỹ' : 'đơn hàng';
  return (
    <BarFrame title="Quét mã">
      <ScannerFrame
        alwaysCamera
        hint={`Hướng camera vào mã vạch hoặc QR để tiến hành quét mã ${kind}`}
        onCode={(sku) => {
          if (isProductOpen) return;
          goBack();
          params.onScanReceipt({ sku });
        }}
      />
    </BarFrame>
  );
}
