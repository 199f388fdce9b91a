import { CodeScreen } from '@/components/media/CodeScreen';
import { useRoute } from '@/navigation/useRoute';

export interface ReplacementScanParams {
  onSelectProduct?: (code: string) => void;
}

export function ReplacementScanScreen() {
  const { onSelectProduct } = useRoute<'PRODUCT_REPLACEMENT_SCAN_SCREEN'>().params;
  return (
    <CodeScreen
      hint="Hướng camera vào mã vạch hoặc QR để tiến hành quét sản phẩm"
      onCode={(code) => onSelectProduct?.(code)}
    />
  );
}
