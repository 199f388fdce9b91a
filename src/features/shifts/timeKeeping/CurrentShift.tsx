import { useState } from 'react';

import type { CheckInQuery } from '@/__generated__/CheckInQuery.graphql';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { EmptyView } from '@/components/states/EmptyView';
import { LoadingMask } from '@/components/states/LoadingMask';
import { useRealStore } from '@/components/stores/useRealStore';
import { useOnChange } from '@/components/utils/useOnChange';
import { runOperation } from '@/data/graphql/runOperation';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { useOverlay } from '@/navigation/useOverlay';
import { useReturn } from '@/navigation/useReturn';
import { LocationFailure } from '@/platform/LocationFailure';
import { useToday } from '@/platform/useToday';

import { currentShiftNews, type CurrentShiftRecord } from '../shared/shiftNews';
import { CurrentShiftCard } from './CurrentShiftCard';
import { currentShiftQuery, isInShift, recordShiftEvent } from './recordShiftEvent';
import { useCheckoutReasons } from './useCheckoutReasons';
import { WorkingShiftCheckoutReasonModal } from './WorkingShiftCheckoutReasonModal';

/** The employee's current shift, started and ended where the phone stands. */
export function CurrentShift() {
  const overlay = useOverlay();
  const store = useRealStore();
  const place = store ? { latitude: store.latitude, longitude: store.longitude } : {};
  // What answers to other screens tell of the store doesn't make this one newer than what was recorded since.
  const query = useCallQuery((asked) => runOperation<CheckInQuery>(currentShiftQuery, asked), place);
  /** What was recorded since the service was last asked, on whichever screen. */
  const [latest, setLatest] = useState<CurrentShiftRecord | null>(null);
  useOnChange(query.data, () => setLatest(null));
  const [hasNoPosition, setHasNoPosition] = useState(false);
  const { reasons, loadReasons } = useCheckoutReasons();
  const [isChoosing, setIsChoosing] = useState(false);

  function reload() {
    setLatest(null);
    query.reload();
  }
  useOnChange(useToday(), reload);
  // Whoever is ending the shift goes on where they were: the sending finds out what has changed.
  useReturn(() => isChoosing || reload());

  useNews(currentShiftNews, (now) => {
    setLatest(now?.checked_in_at ? now : null);
    // After last night's shift, today's is the current one. An answer that is on its way is older than this.
    if (!now || !isInShift(now) || query.isLoading) query.reload();
  });

  const shift = latest ?? query.data?.storeUserWorkingShift?.[0];
  const isIn = Boolean(shift && isInShift(shift));
  /** Else what was loaded before may be over. */
  const isKnown = Boolean(latest) || !(query.isLoading || query.error);
  // A shift that has ended elsewhere needs no reason any more.
  useOnChange(isIn, () => setIsChoosing(false));

  async function record(isStart: boolean, reasonId?: number | null) {
    const seen = shift ?? {};
    setHasNoPosition(false);
    try {
      await overlay.busy(recordShiftEvent({ isStart, reasonId, seen, shiftOf: place }));
    } catch (error) {
      overlay.tellFailure(error, { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' });
      if (error instanceof LocationFailure) setHasNoPosition(true);
    }
  }

  const confirm = (isStart: boolean) =>
    overlay.ask({
      title: 'Xác nhận',
      message: `Bạn chắc chắn muốn ${isStart ? 'bắt đầu' : 'kết thúc'} ca làm việc của bạn.`,
      onYes: () => void record(isStart),
    });

  async function end() {
    const offered = reasons.length > 0 ? reasons : await overlay.busy(loadReasons());
    if (offered.length > 0) setIsChoosing(true);
    else confirm(false);
  }

  function card() {
    if (hasNoPosition)
      return (
        <EmptyRetryView
          icon="map-marker-off"
          description="Lỗi định vị cửa hàng"
          onRetryPress={() => setHasNoPosition(false)}
        />
      );
    if (!isKnown && query.isLoading) return <LoadingMask />;
    if (!isKnown || !query.data)
      return <EmptyRetryView icon="wifi-off" description="Lỗi kết nối máy chủ" onRetryPress={query.reload} />;
    if (!shift) return <EmptyView text="Bạn chưa có ca làm việc" />;
    return (
      <CurrentShiftCard shift={shift} onPressButton={(isStart) => (isStart ? confirm(true) : void end())} />
    );
  }

  return (
    <>
      {card()}
      <WorkingShiftCheckoutReasonModal
        visible={isChoosing && isKnown}
        data={reasons}
        onClose={() => setIsChoosing(false)}
        onConfirm={({ value }) => void record(false, value)}
      />
    </>
  );
}
