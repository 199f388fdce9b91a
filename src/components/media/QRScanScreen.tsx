import { useRoute } from '@/navigation/useRoute';
import { BarFrame } from '@/components/frame/BarFrame';

import { ScannerFrame } from './ScannerFrame';

/** Reads one code and hands it back as the camera reported it. */
export function QRScanScreen() {
  const { params, goBack } = useRoute<'QRScanScreen'>();
  return (
    <BarFrame title="Quét mã">
      <ScannerFrame
        alwaysCamera
        isVerbatim
        onCode={(_, read) => {
          goBack();
          params.onScanQRCode(read);
        }}
      />
    </BarFrame>
  );
}
