import { CodeScreen } from '@/components/media/CodeScreen';
import { useRoute } from '@/navigation/useRoute';

export interface DriverScanParams {
  /** Gets the code, once the scanner has gone back. */
  onScanReceipt: (read: { sku: string }) => void;
}

/** Reads the code that the courier's driver shows. */
export function DriverScanScreen() {
  const { onScanReceipt } = useRoute<'DriverScanScreen'>().params;
  return (
    <CodeScreen
      hint="Hướng camera vào mã vạch hoặc QR để tiến hành quét mã tài xế"
      onCode={(sku) => onScanReceipt({ sku })}
    />
  );
}
