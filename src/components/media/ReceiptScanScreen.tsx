import { useRoute } from '@/navigation/useRoute';

import { CodeScreen } from './CodeScreen';

/** Reads the code of a receipt, an order, a transfer or a doctor. */
export function ReceiptScanScreen() {
  const { onScanReceipt, type } = useRoute<'ReceiptScanScreen'>().params;
  const kind = type === 'doctor' ? 'bác sỹ' : 'đơn hàng';
  return (
    <CodeScreen
      hint={`Hướng camera vào mã vạch hoặc QR để tiến hành quét mã ${kind}`}
      onCode={(sku) => onScanReceipt({ sku })}
    />
  );
}
