import { useEffect } from 'react';

import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { useRounds } from '@/components/utils/useRounds';
import { GetMeApi } from '@/data/calls/GetMeApi';
import { GUIDE_POSM } from '@/features/help/shared/guides/GUIDE_POSM';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { useAppSelector } from '@/store/hooks';

import { NO_STORE, NOT_FOUND, type FindPlace } from './useScannedPlace';

interface Props<Place> {
  find: FindPlace<Place>;
  onFound: (place: Place, code: string) => void;
}

/** Finds a place of the employee's store by its code, scanned or typed. */
export function PosmScanner<Place>({ find, onFound }: Props<Place>) {
  const storeId = useAppSelector((state) => state.user.store?.db_id);
  const { busy, tell, tellFailure } = useOverlay();
  const whenOnTop = useWhenOnTop();
  const beginRound = useRounds();

  // Who has to sign in again hears it before they walk to the shelf.
  useEffect(() => void GetMeApi().catch(() => {}), []);

  async function lookUp(code: string) {
    if (storeId === undefined) return tell({ message: NO_STORE, button: 'Đồng ý' });
    const isLatest = beginRound();
    try {
      const place = await busy(find(storeId, code));
      if (!isLatest()) return;
      if (place) whenOnTop(() => onFound(place, code));
      else tell({ message: NOT_FOUND, button: 'Đồng ý' });
    } catch (error) {
      if (isLatest()) tellFailure(error, { button: 'Đồng ý' });
    }
  }

  return (
    <ScreenFrame title="Quét mã POSM " guide={GUIDE_POSM}>
      <ScannerFrame
        hint="Hướng camera vào mã vạch hoặc QR để tiến hành quét mã POSM"
        isVerbatim="typed"
        placeholder="Nhập mã POSM "
        onCode={lookUp}
        onBlankCode={() => tell({ message: 'QRcode không đúng', button: 'Đồng ý' })}
      />
    </ScreenFrame>
  );
}
