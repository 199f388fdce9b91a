/*
 * Filters shifts by the conditions of a search, and works out which action a given employee may
 * take on one shift. Both parts read shift records and change nothing. The rights depend on
 * whether the shift is open, whose shift it is and how far its confirmation has come, so the
 * request check also decides what a manager is offered.
 */
import type { Employee } from '../../world/employees';
import { ABSENT, PARTIALLY_COMPLETED, shiftStatuses, type Shift } from './createShifts';

export interface ShiftSearch {
  id?: number | null;
  page?: number | null;
  limit?: number | null;
  order_type?: 'asc' | 'desc' | null;
  status?: string | null;
  working_date_greater_than?: string | null;
  working_date_less_than?: string | null;
  working_date_greater_than_equal?: string | null;
  working_date_less_than_equal?: string | null;
}

/** Later than any time in words. */
export const NEVER = '9999';

/**
 * Dates are compared as text, so they need a year-first form. An absent lower bound becomes '' and
 * an absent upper one '9999', which leaves that side open.
 */
export const findShifts = (shifts: readonly Shift[], search: ShiftSearch) =>
  shifts.filter(
    ({ db_id, db_status, working_date }) =>
      (search.id == null || db_id === search.id) &&
      (!search.status || shiftStatuses[db_status]?.value === search.status) &&
      working_date > (search.working_date_greater_than ?? '') &&
      working_date >= (search.working_date_greater_than_equal ?? '') &&
      working_date < (search.working_date_less_than ?? NEVER) &&
      working_date <= (search.working_date_less_than_equal ?? NEVER),
  );

const isOpen = ({ db_status }: Shift) => [ABSENT, PARTIALLY_COMPLETED].includes(db_status);

/** The employee has asked for a confirmation, and no manager has given it. */
export const isRequestWaiting = (shift: Shift) =>
  isOpen(shift) && shift.storeUserWorkingConfirmation !== null && shift.confirmed_reason === null;

/** What may be done about a shift: its employee asks, a manager answers. */
export function rightsOn(shift: Shift, employee: Employee) {
  // Ownership is object identity, so the caller has to pass the same employee object that the
  // shift holds, not a copy.
  if (shift.user !== employee) return isRequestWaiting(shift) ? ['completeStoreUserWorkingShift'] : [];
  return isOpen(shift) && !shift.storeUserWorkingConfirmation ? ['createStoreUserWorkingConfirmation'] : [];
}
