import { useState } from 'react';

import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { changeOnce, type Change } from '@/data/once/changeOnce';
import { ServiceError } from '@/data/ServiceError';
import { useCutOff } from '@/data/useCutOff';
import { useOverlay } from '@/navigation/useOverlay';
import { useReturn } from '@/navigation/useReturn';

export const NO_STORE = 'Bạn phải chọn cửa hàng';
export const NOT_FOUND = 'Không tìm thấy POSM nào';

/** Asks a service for the place with this code in this store. */
export type FindPlace<Place> = (store_id: number, code: string) => Promise<Place | null>;

const MOVED_ON = 'Thông tin vị trí này vừa được cập nhật ở nơi khác. Vui lòng xem lại trước khi lưu.';

/** What sets one change of a place apart from the others. */
export type PlaceChange<Place> = Pick<
  Change<Place, Place, true>,
  'name' | 'content' | 'watch' | 'isDone' | 'markOf' | 'send'
>;

/** A scanned place, which all tabs of its screen show: one look at the service renews it for all of them. */
export function useScannedPlace<Place>(scanned: Place, code: string, find: FindPlace<Place>) {
  const [place, setPlace] = useState(scanned);
  /** Something may have changed, and could not be looked at. */
  const [failure, setFailure] = useState<unknown>(null);
  /** Whose place it is. */
  const store = useOpenedStore();
  const storeId = store?.db_id;
  const { busy, ask } = useOverlay();

  async function lookUp() {
    if (storeId === undefined) throw new ServiceError(NO_STORE);
    const now = await find(storeId, code);
    if (!now) throw new ServiceError(NOT_FOUND);
    return now;
  }

  function show(now: Place) {
    setPlace(now);
    setFailure(null);
  }

  /** Unasked, or after a failure whose reason is on the screen already. What was shown meanwhile is newer. */
  const showNow = () =>
    void lookUp().then((now) => {
      setPlace((shown) => (shown === place ? now : shown));
      setFailure(null);
    }, setFailure);

  useReturn(showNow);
  useCutOff(failure, showNow);

  /** Changes the place, which all tabs then show as it is. */
  const change = (one: PlaceChange<Place>) =>
    changeOnce<Place, Place, true>({
      ...one,
      look: lookUp,
      seen: place,
      movedOn: MOVED_ON,
      news: { tell: (now) => (now ? show(now) : showNow()) },
    });

  /** After a change that could not be read any more: whoever only hears that this failed would make it again. */
  const showSaved = async (now?: Place): Promise<void> => {
    if (now) return;
    try {
      show(await busy(lookUp()));
    } catch (error) {
      if (isAlreadyShown(error)) return;
      ask({
        message: 'Đã lưu, nhưng chưa tải lại được thông tin mới của vị trí.',
        yes: 'Tải lại',
        no: 'Đóng',
        onYes: () => void showSaved(),
      });
    }
  };

  return { place, store, storeId, change, showSaved, retry: failure ? showNow : undefined };
}

export type ScannedPlace<Place> = ReturnType<typeof useScannedPlace<Place>>;
