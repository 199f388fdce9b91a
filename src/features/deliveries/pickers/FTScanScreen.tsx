import { CodeScreen } from '@/components/media/CodeScreen';
import { useRoute } from '@/navigation/useRoute';

export interface CodeScanParams {
  /** Gets the code, once the scanner has gone back. */
  onScanSuccess: (code: string) => void;
}

/** Reads the code of a transfer or a bill; on a scanner handset by its own reader. */
export function FTScanScreen() {
  const { onScanSuccess } = useRoute<'FT_SCAN_SCREEN'>().params;
  return (
    <CodeScreen
      alwaysCamera={false}
      hint="Hướng camera vào mã vạch hoặc QR code để tiến hành tìm kiếm"
      onCode={onScanSuccess}
    />
  );
}
