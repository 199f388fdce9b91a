import { graphql } from 'relay-runtime';

import type { CreateStoreUserWorkingConfirmationMutation } from '@/__generated__/CreateStoreUserWorkingConfirmationMutation.graphql';
import type { HistoryDetailTrackingsQuery } from '@/__generated__/HistoryDetailTrackingsQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { isSame } from '@/data/once/isSame';
import type { RowOf } from '@/store/kit/RowOf';

import { shiftNews } from '../shared/shiftNews';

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

/** Asks a manager to confirm a shift, and gives it as it is then. */
export const requestConfirmation = (seen: DayShift, description: string) =>
  changeOnce<DayShift, DayShift>({
    name: `confirmation of shift ${seen.db_id}`,
    content: description,
    look: async () => {
      const answer = await runOperation<HistoryDetailTrackingsQuery>(dayShiftsQuery, { id: seen.db_id });
      return answer.storeUserWorkingShift?.[0];
    },
    seen,
    watch: ({
      db_status,
      confirmed_reason,
      storeUserWorkingConfirmation,
      storeUserWorkingShiftTrackings,
    }) => ({
      db_status,
      confirmed_reason,
      storeUserWorkingConfirmation,
      storeUserWorkingShiftTrackings,
    }),
    isDone: ({ storeUserWorkingConfirmation: request }) => isSame(request?.description, description),
    send: async (before) => {
      const { createStoreUserWorkingConfirmation: answer } =
        await runOperation<CreateStoreUserWorkingConfirmationMutation>(mutation, {
          working_shift_id: before.db_id!,
          description,
        });
      // The answer says nothing of the request itself.
      return answer && { ...before, ...answer, storeUserWorkingConfirmation: { description } };
    },
    movedOn: 'Ca làm việc này vừa được cập nhật. Vui lòng xem lại trước khi gửi yêu cầu.',
    news: shiftNews,
  });
