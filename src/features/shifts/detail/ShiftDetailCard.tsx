import { IconText } from '@/components/details/IconText';
import { storePlace } from '@/components/stores/StoreListItem';
import { isStartEvent } from '@/config/shiftStatus';

import { ShiftCard } from '../shared/ShiftCard';
import { ShiftTime } from '../shared/ShiftTime';
import type { DayShift } from './requestConfirmation';

interface Props {
  item: DayShift;
  /** Asks for the shift's confirmation, where the service lets the employee do so. */
  onPressRequest: () => void;
}

export function ShiftDetailCard({ item, onPressRequest }: Props) {
  const { store, storeUserWorkingConfirmation: request, confirmed_reason: managersReason } = item;
  const mayRequest = item.apiPermissions?.includes('createStoreUserWorkingConfirmation');
  return (
    <ShiftCard
      status={item.db_status}
      statusText={item.status}
      events={(item.storeUserWorkingShiftTrackings ?? []).map(({ db_status, created_at }) => ({
        isStart: isStartEvent(db_status),
        time: created_at,
      }))}
      workedSeconds={item.total_working_time}
      action={mayRequest ? { text: 'Gửi yêu cầu xác nhận', onPress: onPressRequest } : undefined}
    >
      <ShiftTime shift={item.storeWorkingShift} />
      <IconText materialIcon="map-marker" text={store && storePlace(store)} numberOfLines={2} />
      <IconText materialIcon="note-text" text={request?.description} numberOfLines={2} />
      <IconText materialIcon="comment-text-outline" text={managersReason} numberOfLines={2} />
    </ShiftCard>
  );
}
