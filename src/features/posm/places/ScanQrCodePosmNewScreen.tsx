import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { PosmScanner } from '../scan/PosmScanner';
import { findPlace } from './findPlace';

/** Opens the place whose code is read: on its size, or on the campaign where the code is the material's. */
export function ScanQrCodePosmNewScreen() {
  const dispatch = useAppDispatch();
  return (
    <PosmScanner
      find={findPlace}
      onFound={(posm, code) =>
        dispatch(
          actions.navChangeScreen({
            screenName: 'TAB_POSM_NEW_SCREEN',
            index: Number(posm.type) === 0 ? 0 : 1,
            posm,
            code,
          }),
        )
      }
    />
  );
}
