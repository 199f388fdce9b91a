import { BarFrame } from '@/components/frame/BarFrame';
import { useRoute } from '@/navigation/useRoute';
import { useAppSelector } from '@/store/hooks';

import { ScannerFrame } from './ScannerFrame';

interface Props {
  hint: string;
  /** Gets the code. The screen has gone back by then. */
  onCode: (code: string) => void;
  /** False leaves the reading to the reader of a scanner handset, where there is one. */
  alwaysCamera?: boolean;
}

/** Reads one code for the screen below, with the camera of any phone unless told otherwise. */
export function CodeScreen({ hint, onCode, alwaysCamera = true }: Props) {
  const { goBack } = useRoute();
  const isProductOpen = useAppSelector((state) => state.productDetail.dataDetail !== null);
  return (
    <BarFrame title="Quét mã">
      <ScannerFrame
        alwaysCamera={alwaysCamera}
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
