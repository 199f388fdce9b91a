import type { HistoryDetailTrackingsQuery } from '@/__generated__/HistoryDetailTrackingsQuery.graphql';
import { storePlace } from '@/components/stores/StoreListItem';

import { IconTextLabel } from '../IconTextLabel';
import { ShiftTime } from '../ShiftTime';
import { convertStatusToColor } from '../workingShiftUtils';
import { ShiftCard } from './ShiftCard';

interface Props {
  item: NonNullable<HistoryDetailTrackingsQuery['response']['storeUserWorkingShift']>[number];
  /** Asks for the shift's confirmation, where the service lets the employee do so. */
  onPressRequest: () => void;
}

const START_EVENTS: readonly unknown[] = [1, 7];

export function HistoryDetailItem({ item, onPressRequest }: Props) {
  const { store, storeUserWorkingConfirmation: request, confirmed_reason: managersReason } = item;
  const mayRequest = item.apiPermissions?.includes('createStoreUserWorkingConfirmation');
  return (
    <ShiftCard
      status={item.status}
      statusColor={convertStatusToColor(item.db_status)}
      events={(item.storeUserWorkingShiftTrackings ?? []).map(({ db_status, created_at }) => ({
        isStart: START_EVENTS.includes(db_status),
        time: created_at,
      }))}
      workedSeconds={item.total_working_time}
      action={mayRequest ? { text: 'Gửi yêu cầu xác nhận', onPress: onPressRequest } : undefined}
    >
      <ShiftTime shift={item.storeWorkingShift} />
      {store ? <IconTextLabel materialIcon="map-marker">{storePlace(store)}</IconTextLabel> : null}
      {request ? <IconTextLabel materialIcon="note-text">{request.description}</IconTextLabel> : null}
      {managersReason ? (
        <IconTextLabel materialIcon="comment-text-outline">{managersReason}</IconTextLabel>
      ) : null}
    </ShiftCard>
  );
}
