import { useOverlay } from '@/navigation/useOverlay';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { materialOf, scanCodedPlace } from '../codes/findCodedPlace';
import { PosmScanner } from '../scan/PosmScanner';

/** Finds a place that has no material yet, so that it gets its first. */
export function ScanQrCodePosmPositionScreen() {
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();
  return (
    <PosmScanner
      find={scanCodedPlace}
      onFound={(posm, code) => {
        if (materialOf(posm.position)) tell({ message: 'Đã có hình POSM', button: 'Đồng ý' });
        else dispatch(actions.navChangeScreen({ screenName: 'CREATE_IMAGE_POSM_SCREEN', posm, code }));
      }}
    />
  );
}
