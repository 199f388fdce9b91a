import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { PosmScanner } from '../scan/PosmScanner';
import { scanCodedPlace, type CodedPlace } from './findCodedPlace';

const firstTab = ({ screen, position }: CodedPlace) =>
  screen !== 'posm' && position.status === 'Đã Dán QRCode' ? 1 : 0;

/** Opens the place whose code is read. */
export function ScanQrCodePosmScreen() {
  const dispatch = useAppDispatch();
  return (
    <PosmScanner
      find={scanCodedPlace}
      onFound={(place, code) =>
        dispatch(
          actions.navChangeScreen({
            screenName: 'TAB_POSM_SCREEN',
            marketingPOSMQRCode: place,
            code,
            index: firstTab(place),
          }),
        )
      }
    />
  );
}
