import { graphql } from 'relay-runtime';

import type { CheckInMutation } from '@/__generated__/CheckInMutation.graphql';
import type { CheckInQuery } from '@/__generated__/CheckInQuery.graphql';
import { dateText } from '@/components/utils/dateText';
import { runOperation } from '@/data/graphql/runOperation';
import { getLocation } from '@/data/location/getLocation';
import { changeOnce } from '@/data/once/changeOnce';
import { ServiceError } from '@/data/ServiceError';

import { currentShiftNews, type CurrentShiftRecord } from '../shared/shiftNews';

export const currentShiftQuery = graphql`
  query CheckInQuery($longitude: Float, $latitude: Float) {
    storeUserWorkingShift(latitude: $latitude, longitude: $longitude, current: 1) {
      checked_in_at
      checked_out_at
      store {
        address
        district
      }
      storeWorkingShift {
        start_time
        end_time
        name
      }
    }
  }
`;

/** The service takes it for a start or an end by itself: sent twice, it would end what it has just started. */
const mutation = graphql`
  mutation CheckInMutation($latitude: Float!, $longitude: Float!, $checkout_reason_id: Int) {
    createStoreWorkingShiftTracking(
      latitude: $latitude
      longitude: $longitude
      checkout_reason_id: $checkout_reason_id
    ) {
      status
      db_status
      checked_out_at
      checked_in_at
    }
  }
`;

export const isInShift = ({ checked_in_at, checked_out_at }: CurrentShiftRecord) =>
  Boolean(checked_in_at) && !checked_out_at;

interface ShiftEvent {
  isStart: boolean;
  /** Why the shift ends. */
  reasonId?: number | null;
  /** The current shift as it is shown. */
  seen: CurrentShiftRecord;
  /** What it is asked for with. */
  shiftOf: CheckInQuery['variables'];
}

function howItStands(now: CurrentShiftRecord, seen: CurrentShiftRecord) {
  if (isInShift(now) === isInShift(seen))
    return 'Ca hiện tại của bạn vừa thay đổi. Vui lòng xem lại trước khi tiếp tục.';
  if (isInShift(now)) return `Ca này đã bắt đầu lúc ${dateText(now.checked_in_at, 'HH:mm')}`;
  return now.checked_out_at
    ? `Ca này đã kết thúc lúc ${dateText(now.checked_out_at, 'HH:mm')}`
    : 'Hiện bạn không ở trong ca nào. Vui lòng xem lại ca hiện tại.';
}

/** Starts or ends the current shift where the phone stands, and gives it as it is then. */
export async function recordShiftEvent({ isStart, reasonId = null, seen, shiftOf }: ShiftEvent) {
  // Finding the position takes a while, in which another phone may be faster: only then the shift is looked at.
  const position = await getLocation();
  return changeOnce<CurrentShiftRecord, CurrentShiftRecord>({
    name: isStart ? 'start of shift' : 'end of shift',
    content: reasonId,
    look: async () => {
      const { storeUserWorkingShift } = await runOperation<CheckInQuery>(currentShiftQuery, shiftOf);
      return storeUserWorkingShift?.[0] ?? {};
    },
    seen,
    watch: ({ checked_in_at, checked_out_at, storeWorkingShift }) => ({
      checked_in_at,
      checked_out_at,
      storeWorkingShift,
    }),
    isDone: (now) => isInShift(now) === isStart,
    send: async (before) => {
      const answer = await runOperation<CheckInMutation>(mutation, {
        ...position,
        checkout_reason_id: reasonId,
      });
      const times = answer.createStoreWorkingShiftTracking;
      if (times && isInShift(times) !== isStart)
        throw new ServiceError(
          `Hệ thống chưa ghi nhận bạn ${isStart ? 'bắt đầu' : 'kết thúc'} ca. Vui lòng xem lại ca hiện tại rồi thử lại.`,
        );
      return times && { ...before, ...times };
    },
    movedOn: howItStands,
    news: currentShiftNews,
    unclear:
      'Mất kết nối nên chưa rõ ca làm việc đã được ghi nhận hay chưa. Vui lòng kiểm tra mạng rồi tải lại.',
  });
}
