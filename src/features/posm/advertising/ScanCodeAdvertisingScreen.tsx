import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

/** Opens the contract behind the code of an advertising space. */
export function ScanCodeAdvertisingScreen() {
  const dispatch = useAppDispatch();
  return (
    <ScreenFrame title="Quảng cáo ">
      <ScannerFrame
        alwaysCamera
        hint="Hướng camera vào mã vạch hoặc QR để tiến hành quét mã quảng cáo"
        isVerbatim="typed"
        placeholder="Nhập mã quảng cáo "
        onCode={(code) => dispatch(actions.navAdvertisingScreen({ code }))}
      />
    </ScreenFrame>
  );
}
