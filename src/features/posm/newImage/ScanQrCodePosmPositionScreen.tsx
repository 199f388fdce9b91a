import { useOverlay } from '@/navigation/useOverlay';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { materialOf, scanCodedPlace } from '../codes/findCodedPlace';
import { PosmScanner } from '../scan/PosmScanner';
import { HAS_MATERIAL } from './createMaterial';

/** Finds a place that has no material yet, so that it gets its first. */
export function ScanQrCodePosmPositionScreen() {
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();
  return (
    <PosmScanner
      find={scanCodedPlace}
      onFound={(posm, code) => {
        if (materialOf(posm.position)) tell({ message: HAS_MATERIAL, button: 'Đồng ý' });
        else dispatch(actions.navChangeScreen({ screenName: 'CREATE_IMAGE_POSM_SCREEN', posm, code }));
      }}
    />
  );
}
