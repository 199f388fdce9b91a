import { graphql } from 'relay-runtime';

import type { CheckInMutation } from '@/__generated__/CheckInMutation.graphql';
import type { CheckInQuery } from '@/__generated__/CheckInQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { getLocation, type Coordinates } from '@/data/location/getLocation';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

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

export interface ShiftTimes {
  readonly checked_in_at?: string | null;
  readonly checked_out_at?: string | null;
}

export const isInShift = ({ checked_in_at, checked_out_at }: ShiftTimes) =>
  Boolean(checked_in_at) && !checked_out_at;

interface ShiftEvent {
  isStart: boolean;
  /** Why the shift ends. */
  reasonId?: number | null;
  /** What the current shift is asked for with. */
  shiftOf: CheckInQuery['variables'];
}

interface RecordedEvent {
  /** The current shift as the service has it now. */
  shift: ShiftTimes;
  /** The event had been recorded before, by another phone perhaps: nothing was sent. */
  wasRecorded: boolean;
}

async function askForShift({ shiftOf }: ShiftEvent): Promise<ShiftTimes> {
  const { storeUserWorkingShift } = await runOperation<CheckInQuery>(currentShiftQuery, shiftOf);
  return storeUserWorkingShift?.[0] ?? {};
}

const send = (event: ShiftEvent, position: Coordinates) =>
  sendOnce<ShiftTimes>({
    name: event.isStart ? 'start of shift' : 'end of shift',
    send: async () => {
      const answer = await runOperation<CheckInMutation>(mutation, {
        ...position,
        checkout_reason_id: event.reasonId ?? null,
      });
      return answer.createStoreWorkingShiftTracking ?? askForShift(event);
    },
    findDone: async () => {
      const shift = await askForShift(event);
      return isInShift(shift) === event.isStart ? shift : null;
    },
    unclear:
      'Mất kết nối nên chưa rõ ca làm việc đã được ghi nhận hay chưa. Vui lòng kiểm tra mạng rồi tải lại.',
  });

async function record(event: ShiftEvent): Promise<RecordedEvent> {
  const { isStart } = event;
  const position = await getLocation();
  // Finding the position takes a while, in which another phone may be faster: this event would undo that one.
  const current = await askForShift(event);
  if (isInShift(current) === isStart) {
    if (!isStart && !current.checked_out_at)
      throw new ServiceError('Hiện bạn không ở trong ca nào. Vui lòng xem lại ca hiện tại.');
    return { shift: current, wasRecorded: true };
  }
  const shift = await send(event, position);
  if (isInShift(shift) === isStart) return { shift, wasRecorded: false };
  throw new ServiceError(
    `Hệ thống chưa ghi nhận bạn ${isStart ? 'bắt đầu' : 'kết thúc'} ca. Vui lòng xem lại ca hiện tại rồi thử lại.`,
  );
}

let underWay: Promise<RecordedEvent> | null = null;

/**
 * Starts or ends the current shift where the phone stands. It rejects only when the event is not recorded, or when
 * nobody can tell. A second tap joins the first.
 */
export function recordShiftEvent(event: ShiftEvent) {
  underWay ??= record(event).finally(() => {
    underWay = null;
  });
  return underWay;
}
