import { useState } from 'react';

import { isAlreadyShown } from '@/data/AlreadyShownError';
import { ServiceError } from '@/data/ServiceError';
import { useOverlay } from '@/navigation/useOverlay';
import { useAppSelector } from '@/store/hooks';

export const NO_STORE = 'Bạn phải chọn cửa hàng';
export const NOT_FOUND = 'Không tìm thấy POSM nào';

/** Asks a service for the place with this code in this store. */
export type FindPlace<Place> = (store_id: number, code: string) => Promise<Place | null>;

/** A scanned place, which all tabs of its screen show: one look at the service renews it for all of them. */
export function useScannedPlace<Place>(scanned: Place, code: string, find: FindPlace<Place>) {
  const [place, setPlace] = useState(scanned);
  const storeId = useAppSelector((state) => state.user.store?.db_id);
  const { busy, ask } = useOverlay();

  async function lookUp() {
    if (storeId === undefined) throw new ServiceError(NO_STORE);
    const now = await find(storeId, code);
    if (!now) throw new ServiceError(NOT_FOUND);
    return now;
  }

  /** After a change: whoever only hears that this failed would make the change again. */
  async function showSaved() {
    try {
      setPlace(await busy(lookUp()));
    } catch (error) {
      if (isAlreadyShown(error)) return;
      ask({
        message: 'Đã lưu, nhưng chưa tải lại được thông tin mới của vị trí.',
        yes: 'Tải lại',
        no: 'Đóng',
        onYes: () => void showSaved(),
      });
    }
  }

  return {
    place,
    storeId,
    lookUp,
    showSaved,
    /** After a failure, whose reason is on the screen already. */
    showNow: () => void lookUp().then(setPlace, () => {}),
  };
}

export type ScannedPlace<Place> = ReturnType<typeof useScannedPlace<Place>>;
