import { graphql } from 'relay-runtime';

import type { CheckInMutation } from '@/__generated__/CheckInMutation.graphql';
import type { CheckInQuery } from '@/__generated__/CheckInQuery.graphql';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { runOperation } from '@/data/graphql/runOperation';
import { getLocation } from '@/data/location/getLocation';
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

/** The last event's answer got lost, and the service may still be at work on it. */
let isInDoubt = false;

/** The shift's times if the service has the event, null if it hasn't. */
async function findRecorded({ isStart, shiftOf }: ShiftEvent): Promise<ShiftTimes | null> {
  try {
    const { storeUserWorkingShift } = await runOperation<CheckInQuery>(currentShiftQuery, shiftOf);
    const recorded = storeUserWorkingShift?.find((shift) => isInShift(shift) === isStart);
    if (recorded) isInDoubt = false;
    return recorded ?? null;
  } catch (error) {
    if (isAlreadyShown(error)) throw error;
    throw new ServiceError(
      'Mất kết nối nên chưa rõ ca làm việc đã được ghi nhận hay chưa. Vui lòng kiểm tra mạng rồi tải lại.',
    );
  }
}

async function record(event: ShiftEvent): Promise<ShiftTimes | null> {
  const position = await getLocation();
  const recorded = isInDoubt ? await findRecorded(event) : null;
  if (recorded) return recorded;
  try {
    const answer = await runOperation<CheckInMutation>(mutation, {
      ...position,
      checkout_reason_id: event.reasonId ?? null,
    });
    isInDoubt = false;
    return answer.createStoreWorkingShiftTracking ?? null;
  } catch (error) {
    if (isAlreadyShown(error)) throw error;
    isInDoubt = true;
    const recordedAllTheSame = await findRecorded(event);
    if (!recordedAllTheSame) throw error;
    return recordedAllTheSame;
  }
}

let underWay: Promise<ShiftTimes | null> | null = null;

/**
 * Starts or ends the current shift where the phone stands, and gives the shift's times as the service has them.
 * It rejects only when the event is not recorded, or when nobody can tell. A second tap joins the first.
 */
export function recordShiftEvent(event: ShiftEvent) {
  underWay ??= record(event).finally(() => {
    underWay = null;
  });
  return underWay;
}
