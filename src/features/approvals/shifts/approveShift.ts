import { graphql } from 'relay-runtime';

import type { CompleteStoreUserWokringShiftMutation } from '@/__generated__/CompleteStoreUserWokringShiftMutation.graphql';
import type { DetailWorkingShiftManagerScreenQuery } from '@/__generated__/DetailWorkingShiftManagerScreenQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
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

const mutation = graphql`
  mutation CompleteStoreUserWokringShiftMutation($working_shift_id: Int!, $description: String!) {
    completeStoreUserWorkingShift(working_shift_id: $working_shift_id, description: $description) {
      ...WorkedShift @relay(mask: false)
    }
  }
`;

export type StaffShift = RowOf<DetailWorkingShiftManagerScreenQuery, 'manageStoreUserWorkingShift'>;

export const APPROVE = 'completeStoreUserWorkingShift';

const waits = ({ apiPermissions }: StaffShift) => apiPermissions?.includes(APPROVE) ?? false;

async function askForShift(id: number) {
  const answer = await runOperation<DetailWorkingShiftManagerScreenQuery>(staffShiftQuery, { id });
  const shift = answer.manageStoreUserWorkingShift?.[0];
  if (!shift) throw new ServiceError('Không tìm thấy ca làm việc');
  return shift;
}

interface Approval {
  /** What has changed in the shift. */
  shift: Partial<StaffShift>;
  /** A colleague was faster: nothing was sent. */
  wasApproved: boolean;
}

/** Counts an employee's shift as worked, for a reason. It rejects only when it is not, or when nobody can tell. */
export const approveShift = (shiftId: number, description: string) =>
  sendOnce<Approval>({
    // With another reason it is another approval: that one was not given yet.
    name: `approval of shift ${shiftId}: ${description}`,
    send: async () => {
      const current = await askForShift(shiftId);
      if (!waits(current)) return { shift: current, wasApproved: true };
      const answer = await runOperation<CompleteStoreUserWokringShiftMutation>(mutation, {
        working_shift_id: shiftId,
        description,
      });
      if (!answer.completeStoreUserWorkingShift) throw new ServiceError();
      return { shift: answer.completeStoreUserWorkingShift, wasApproved: false };
    },
    findDone: async () => {
      const shift = await askForShift(shiftId);
      return waits(shift) ? null : { shift, wasApproved: false };
    },
  });
