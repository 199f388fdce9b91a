import { graphql } from 'relay-runtime';

import type { CreateStoreUserWorkingConfirmationMutation } from '@/__generated__/CreateStoreUserWorkingConfirmationMutation.graphql';
import type { HistoryDetailTrackingsQuery } from '@/__generated__/HistoryDetailTrackingsQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { sendOnce } from '@/data/sendOnce';
import type { RowOf } from '@/store/kit/RowOf';

export const dayShiftsQuery = graphql`
  query HistoryDetailTrackingsQuery(
    $id: Int
    $working_date_greater_than_equal: String
    $working_date_less_than_equal: String
  ) {
    storeUserWorkingShift(
      id: $id
      working_date_greater_than_equal: $working_date_greater_than_equal
      working_date_less_than_equal: $working_date_less_than_equal
    ) {
      db_id
      total_working_time
      status
      db_status
      store {
        address
        district
        code
      }
      storeWorkingShift {
        db_id
        name
        start_time
        end_time
      }
      storeUserWorkingConfirmation {
        description
      }
      confirmed_reason
      apiPermissions
      storeUserWorkingShiftTrackings {
        status
        db_status
        created_at
      }
    }
  }
`;

const mutation = graphql`
  mutation CreateStoreUserWorkingConfirmationMutation($working_shift_id: Int!, $description: String!) {
    createStoreUserWorkingConfirmation(working_shift_id: $working_shift_id, description: $description) {
      ...WorkedShift @relay(mask: false)
    }
  }
`;

export type DayShift = RowOf<HistoryDetailTrackingsQuery, 'storeUserWorkingShift'>;

/** Asks a manager to confirm a shift, and gives what has changed in it. */
export const requestConfirmation = (shiftId: number, description: string) =>
  sendOnce<Partial<DayShift>>({
    name: `confirmation of shift ${shiftId}`,
    send: async () => {
      const answer = await runOperation<CreateStoreUserWorkingConfirmationMutation>(mutation, {
        working_shift_id: shiftId,
        description,
      });
      // The answer says nothing of the request itself.
      return { ...answer.createStoreUserWorkingConfirmation, storeUserWorkingConfirmation: { description } };
    },
    findDone: async () => {
      const answer = await runOperation<HistoryDetailTrackingsQuery>(dayShiftsQuery, { id: shiftId });
      const shift = answer.storeUserWorkingShift?.[0];
      const sent = shift?.storeUserWorkingConfirmation?.description;
      return sent?.trim() === description.trim() ? shift : null;
    },
  });
