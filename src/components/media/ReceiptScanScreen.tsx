import { useRoute } from '@/navigation/useRoute';
import { BarFrame } from '@/components/frame/BarFrame';

import { ScannerFrame } from './ScannerFrame';

/** Reads the code of a receipt, an order, a transfer or a doctor. */
export function ReceiptScanScreen() {
  const { params, goBack } = useRoute<'ReceiptScanScreen'>();
  const kind = params.type === 'doctor' ? 'bác sỹ' : 'đơn hàng';
  return (
    <BarFrame title="Quét mã">
      <ScannerFrame
        alwaysCamera
        hint={`Hướng camera vào mã vạch hoặc QR để tiến hành quét mã ${kind}`}
        onCode={(sku) => {
          goBack();
          params.onScanReceipt({ sku });
        }}
      />
    </BarFrame>
  );
}
