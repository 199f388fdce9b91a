import { BarFrame } from '@/components/frame/BarFrame';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';

export interface GiftCodeParams {
  /** Gets the code as it was read, once the scanner has gone back. */
  onBackFromScanOTP: (code: string) => void;
}

/** Reads the one-time code from the customer's phone. */
export function ScanOtpScreen() {
  const { params, goBack } = useRoute<'SCAN_OTP_SCREEN'>();
  const { tell } = useOverlay();
  return (
    <BarFrame title="Quét OTP">
      <ScannerFrame
        alwaysCamera
        isVerbatim
        rearmAfter={4000}
        hint="Hướng camera vào mã vạch hoặc QR để kiểm tra thông tin và tiến hành đổi quà"
        onBlankCode={() => tell({ message: 'QRcode không đúng', button: 'Đồng ý' })}
        onCode={(code) => {
          goBack();
          params.onBackFromScanOTP(code);
        }}
      />
    </BarFrame>
  );
}
