import type { ShiftAction } from '@/features/shifts/shared/ShiftCards';
import { useOverlay } from '@/navigation/useOverlay';

import { APPROVE, approveShift, type StaffShift } from './approveShift';

/** What a manager can do about a shift of the staff, wherever it is shown. */
export function useApproval(onSent?: () => void): ShiftAction<StaffShift> {
  const { tell } = useOverlay();
  return {
    text: 'Xác nhận',
    permission: APPROVE,
    send: async (shiftId, reason) => {
      const { shift, wasApproved } = await approveShift(shiftId, reason);
      if (wasApproved) tell({ message: 'Ca này không còn chờ xác nhận. Có thể ca đã được xác nhận rồi.' });
      return { shift, notice: wasApproved ? undefined : 'Đã xác nhận ca làm việc' };
    },
    onSent,
  };
}
