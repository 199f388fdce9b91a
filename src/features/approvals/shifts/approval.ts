import type { ShiftAction } from '@/features/shifts/shared/ShiftCards';

import { APPROVE, approveShift, type StaffShift } from './approveShift';

/** What a manager can do about a shift of the staff, wherever it is shown. */
export const approval: ShiftAction<StaffShift> = {
  text: 'Xác nhận',
  permission: APPROVE,
  send: approveShift,
  notice: 'Đã xác nhận ca làm việc',
};
