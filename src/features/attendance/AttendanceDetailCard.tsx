/*
 * Fits an attendance record into the card used for shifts: its starts and ends become events, and
 * the planned time, store, request and reason fill the body.
 */
import { IconText } from '@/components/details/IconText';
import { ShiftCard } from '@/features/shifts/shared/ShiftCard';
import { ShiftTime } from '@/features/shifts/shared/ShiftTime';

import type { AttendanceDetail } from './attendanceCalls';
import { plannedShiftOf } from './plannedShiftOf';

/**
 * Type 1 is a start and any other type counts as an end. Missing attendances give an empty list of
 * events.
 */
export const AttendanceDetailCard = ({ item }: { item: AttendanceDetail }) => (
  <ShiftCard
    status={item.status}
    events={(item.attendances ?? []).map(({ type, created_at }) => ({
      isStart: type === 1,
      time: created_at,
    }))}
    workedSeconds={item.total_working_time}
    action={{ text: 'Gửi yêu cầu xác nhận' }}
  >
    <ShiftTime shift={plannedShiftOf(item)} />
    <IconText materialIcon="map-marker" text={item.store_name} numberOfLines={2} />
    <IconText
      materialIcon="note-text"
      text={item.storeUserWorkingConfirmation?.description}
      numberOfLines={2}
    />
    <IconText materialIcon="comment-text-outline" text={item.confirmed_reason} numberOfLines={2} />
  </ShiftCard>
);
