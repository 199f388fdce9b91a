import { BarFrame } from '@/components/frame/BarFrame';
import { ScanPanel } from '@/components/media/ScanPanel';
import { showAlert } from '@/components/utils/alerts';
import { useRoute } from '@/navigation/useRoute';

/** Reads the plate of the driver who takes totes back, or leaves it to be typed. */
export function ScanDriverCodeScreen() {
  const { params, goBack } = useRoute<'SCAN_DRIVER_CODE_SCREEN'>();

  function handBack(plate: string) {
    goBack();
    params.storeTotesScaned(plate);
  }

  return (
    <BarFrame title="Scan biển số xe tài xế">
      <ScanPanel
        hint="Hướng camera vào mã trên xe của tài xế"
        onCode={handBack}
        onBlankCode={() => showAlert(undefined, 'Không tìm thấy mã vui lòng thử lại')}
        otherWay={{ text: 'Nhập biển số', onPress: () => handBack('') }}
      />
    </BarFrame>
  );
}
