/*
 * Approves a shift at most once, even if an answer gets lost or another manager acts meanwhile.
 * changeOnce gets the shift as the manager saw it, a way to look up its present state, the
 * mutation, and the tests that tell one's own approval from somebody else's. The reason given is
 * what identifies one's own, so it is asked for in the lookup.
 */
import { graphql } from 'relay-runtime';

import type { CompleteStoreUserWokringShiftMutation } from '@/__generated__/CompleteStoreUserWokringShiftMutation.graphql';
import type { DetailWorkingShiftManagerScreenQuery } from '@/__generated__/DetailWorkingShiftManagerScreenQuery.graphql';
import type { StaffShiftNowQuery } from '@/__generated__/StaffShiftNowQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { isSame } from '@/data/once/isSame';
import { shiftNews } from '@/features/shifts/shared/shiftNews';
import type { RowOf } from '@/store/kit/RowOf';

export const staffShiftQuery = graphql`
  query DetailWorkingShiftManagerScreenQuery($id: Int) {
    manageStoreUserWorkingShift(id: $id) {
      ...WorkedShift @relay(mask: false)
      storeUserWorkingConfirmation {
        description
      }
    }
  }
`;

/** The lists don't show why a shift was approved, but that tells one's own approval from another. */
const shiftNowQuery = graphql`
  query StaffShiftNowQuery($id: Int) {
    manageStoreUserWorkingShift(id: $id) {
      ...WorkedShift @relay(mask: false)
      storeUserWorkingConfirmation {
        description
      }
      confirmed_reason
    }
  }
`;

/**
 * The answer holds neither the employee's request nor the reason, which is why send fills them in.
 */
const mutation = graphql`
  mutation CompleteStoreUserWokringShiftMutation($working_shift_id: Int!, $description: String!) {
    completeStoreUserWorkingShift(working_shift_id: $working_shift_id, description: $description) {
      ...WorkedShift @relay(mask: false)
    }
  }
`;

export type StaffShift = RowOf<DetailWorkingShiftManagerScreenQuery, 'manageStoreUserWorkingShift'>;

type ReasonedShift = RowOf<StaffShiftNowQuery, 'manageStoreUserWorkingShift'>;

/**
 * Doubles as the permission a shift lists in apiPermissions while it can be approved.
 */
export const APPROVE = 'completeStoreUserWorkingShift';

/**
 * A shift without a list of permissions counts as not waiting.
 */
const waits = ({ apiPermissions }: StaffShift) => apiPermissions?.includes(APPROVE) ?? false;

/** Counts an employee's shift as worked, for a reason, and gives it as it is then. */
export const approveShift = (seen: StaffShift, description: string) =>
  changeOnce<StaffShift, ReasonedShift>({
    name: `approval of shift ${seen.db_id}`,
    content: description,
    // Undefined if the service no longer gives the shift.
    look: async () => {
      const answer = await runOperation<StaffShiftNowQuery>(shiftNowQuery, { id: seen.db_id });
      return answer.manageStoreUserWorkingShift?.[0];
    },
    seen,
    // What the manager's decision rests on. The reason isn't among it, because the shift as seen
    // in a list doesn't carry one.
    watch: (shift) => ({
      isWaiting: waits(shift),
      status: shift.db_status,
      request: shift.storeUserWorkingConfirmation,
      events: shift.storeUserWorkingShiftTrackings,
    }),
    // Both halves are needed: a shift that no longer waits but has a different reason was approved
    // by someone else.
    isDone: (now) => !waits(now) && isSame(now.confirmed_reason, description),
    send: async (before) => {
      const answer = await runOperation<CompleteStoreUserWokringShiftMutation>(mutation, {
        working_shift_id: before.db_id!,
        description,
      });
      const approved = answer.completeStoreUserWorkingShift;
      // The order matters: new fields win over old ones, and those the answer lacks stay as they
      // were. An empty answer is passed on as it is.
      return approved && { ...before, ...approved, confirmed_reason: description };
    },
    // Still waiting means the shift changed in another way and deserves a second look; otherwise
    // there is nothing left to confirm.
    movedOn: (now) =>
      waits(now)
        ? 'Ca này vừa được cập nhật. Vui lòng xem lại trước khi xác nhận.'
        : 'Ca này không còn chờ xác nhận. Có thể ca đã được xác nhận rồi.',
    news: shiftNews,
  });
