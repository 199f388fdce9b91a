import { useState } from 'react';

import type { CheckInQuery } from '@/__generated__/CheckInQuery.graphql';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { EmptyView } from '@/components/states/EmptyView';
import { LoadingMask } from '@/components/states/LoadingMask';
import { dateText } from '@/components/utils/dateText';
import { useOnChange } from '@/components/utils/useOnChange';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useOverlay } from '@/navigation/useOverlay';
import { LocationFailure } from '@/platform/LocationFailure';
import { useToday } from '@/platform/useToday';
import { useAppSelector } from '@/store/hooks';

import { CurrentShiftCard } from './CurrentShiftCard';
import { currentShiftQuery, recordShiftEvent, type ShiftTimes } from './recordShiftEvent';
import { useCheckoutReasons } from './useCheckoutReasons';
import { WorkingShiftCheckoutReasonModal } from './WorkingShiftCheckoutReasonModal';

const alreadyRecorded = (isStart: boolean, { checked_in_at, checked_out_at }: ShiftTimes) =>
  isStart
    ? `Ca này đã bắt đầu lúc ${dateText(checked_in_at, 'HH:mm')}`
    : `Ca này đã kết thúc lúc ${dateText(checked_out_at, 'HH:mm')}`;

interface Props {
  /** A start or an end was recorded. */
  onRecorded?: () => void;
}

/** The employee's current shift, started and ended where the phone stands. */
export function CurrentShift({ onRecorded }: Props) {
  const overlay = useOverlay();
  const store = useAppSelector((state) => state.user.store);
  const [place] = useState(() => (store ? { latitude: store.latitude, longitude: store.longitude } : {}));
  const query = useGraphQuery<CheckInQuery>(currentShiftQuery, place, { force: true });
  /** What was recorded since the service was last asked. */
  const [latest, setLatest] = useState<ShiftTimes | null>(null);
  useOnChange(query.data, () => setLatest(null));
  const [hasNoPosition, setHasNoPosition] = useState(false);
  const { reasons, loadReasons } = useCheckoutReasons();
  const [isChoosing, setIsChoosing] = useState(false);

  function reload() {
    setLatest(null);
    query.reload();
  }
  useOnChange(useToday(), reload);

  async function record(isStart: boolean, reasonId?: number | null) {
    try {
      const { shift, wasRecorded } = await overlay.busy(
        recordShiftEvent({ isStart, reasonId, shiftOf: place }),
      );
      setLatest(shift);
      setIsChoosing(false);
      onRecorded?.();
      // After last night's shift, today's is the current one.
      if (!isStart) query.reload();
      if (wasRecorded) overlay.tell({ message: alreadyRecorded(isStart, shift) });
    } catch (error) {
      if (isAlreadyShown(error)) return;
      overlay.tellFailure(error, { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' });
      if (error instanceof LocationFailure) return setHasNoPosition(true);
      reload();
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
        <EmptyRetryView description="Lỗi định vị cửa hàng" onRetryPress={() => setHasNoPosition(false)} />
      );
    if (query.isLoading && !latest) return <LoadingMask />;
    if ((query.error && !latest) || !query.data)
      return <EmptyRetryView description="Lỗi kết nối máy chủ" onRetryPress={query.reload} />;
    const [shift] = query.data.storeUserWorkingShift ?? [];
    if (!shift) return <EmptyView text="Bạn chưa có ca làm việc" />;
    return (
      <CurrentShiftCard
        shift={{ ...shift, ...latest }}
        onPressButton={(isStart) => (isStart ? confirm(true) : void end())}
      />
    );
  }

  return (
    <>
      {card()}
      <WorkingShiftCheckoutReasonModal
        visible={isChoosing}
        data={reasons}
        onClose={() => setIsChoosing(false)}
        onConfirm={({ value }) => void record(false, value)}
      />
    </>
  );
}
