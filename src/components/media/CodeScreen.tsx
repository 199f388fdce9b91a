import { BarFrame } from '@/components/frame/BarFrame';
import { useRoute } from '@/navigation/useRoute';
import { useAppSelector } from '@/store/hooks';

import { ScannerFrame } from './ScannerFrame';

interface Props {
  hint: string;
  /** Gets the code. The screen has gone back by then. */
  onCode: (code: string) => void;
}

/** Reads one code for the screen below, with the camera of any phone. */
export function CodeScreen({ hint, onCode }: Props) {
  const { goBack } = useRoute();
  const isProductOpen = useAppSelector((state) => state.productDetail.dataDetail !== null);
  return (
    <BarFrame title="Quét mã">
      <ScannerFrame
        alwaysCamera
        hint={hint}
        onCode={(code) => {
          if (isProductOpen) return;
          goBack();
          onCode(code);
        }}
      />
    </BarFrame>
  );
}
