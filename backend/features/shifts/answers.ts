/*
 * Lets employees look through their shifts, start and end the current one, and explain a shift
 * that needs confirming. Queries and mutations work on the same shift objects, kept per employee
 * by shiftsOf, so a change shows up in the next query without being saved anywhere. Labels and
 * rights aren't stored on a shift but worked out by the type resolvers whenever they are read.
 */
import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import {
  ABSENT,
  CHECKED_IN,
  checkIn,
  checkOut,
  COMPLETED,
  PARTIALLY_COMPLETED,
  shiftsOf,
  shiftStatuses,
  type Shift,
} from './createShifts';
import { findShifts, rightsOn, type ShiftSearch } from './findShifts';

interface Search extends ShiftSearch {
  /** 1 asks for the shift of this moment. */
  current?: number | null;
}

/**
 * The value sent to the app is the position counted from 1, so new reasons belong at the end.
 */
const checkoutReasons = [
  'Hết ca làm việc',
  'Đổi ca với đồng nghiệp',
  'Có việc riêng, đã báo quản lý',
  'Không khỏe',
];

export default defineFeature((world) => {
  const shiftsFor = shiftsOf(world);
  const today = () => world.now().format('YYYY-MM-DD');
  /** The one that is being worked, which may have begun yesterday, or else today's. */
  const currentShift = (employee: Employee) =>
    shiftsFor(employee).find(({ db_status }) => db_status === CHECKED_IN) ??
    shiftsFor(employee).find(({ working_date }) => working_date === today());

  const find = (search: Search, employee: Employee) => findShifts(shiftsFor(employee), search);

  return {
    query: {
      storeUserWorkingShift: (search: Search, { employee }) => {
        // No current shift gives an empty list, since flat removes the empty array put in its
        // place.
        if (search.current) return [currentShift(employee) ?? []].flat();
        const found = find(search, employee);
        // A search with only an upper date is taken as a look back and shows the newest first,
        // unless order_type says otherwise.
        const isHistory = search.working_date_less_than_equal && !search.working_date_greater_than_equal;
        if ((search.order_type ?? (isHistory ? 'desc' : 'asc')) === 'desc') found.reverse();
        const limit = search.limit ?? found.length;
        // Pages count from 1, so page 3 with a limit of 10 starts at index 20. Without a limit,
        // page 1 holds everything and later pages are empty.
        const start = ((search.page ?? 1) - 1) * limit;
        return found.slice(start, start + limit);
      },
      countStoreUserWorkingShift: (search: Search, { employee }) => {
        const statuses = find(search, employee).map(({ db_status }) => db_status);
        const count = (wanted: number) => statuses.filter((status) => status === wanted).length;
        // A partly completed shift counts as half a day: 20 completed and 3 partial ones make
        // 21.5.
        return {
          total_work_day_value: count(COMPLETED) + count(PARTIALLY_COMPLETED) / 2,
          total_day_off: 0,
          total_absent_shift: count(ABSENT),
          total_partially_complete_shift: count(PARTIALLY_COMPLETED),
        };
      },
      storeUserWorkingShiftStatus: () =>
        shiftStatuses.map((status, index) => ({ id: `StoreUserWorkingShiftStatus-${index}`, ...status })),
      StoreWorkingShiftCheckoutReasonQuery: () =>
        checkoutReasons.map((label, index) => ({
          id: `StoreWorkingShiftCheckoutReason-${index + 1}`,
          value: index + 1,
          label,
        })),
    },
    mutation: {
      createStoreWorkingShiftTracking: (_, { employee }) => {
        const shift = currentShift(employee);
        if (!shift) throw new Refusal('Bạn không có ca làm việc hôm nay');
        // One mutation does both. After a check-out the next call finds today's shift again and
        // checks it in once more, and its working time adds up.
        if (shift.db_status === CHECKED_IN) checkOut(shift, world.now());
        else checkIn(shift, world.now());
        return shift;
      },
      createStoreUserWorkingConfirmation: (
        { working_shift_id, description }: { working_shift_id: number; description: string },
        { employee },
      ) => {
        // Searches only the employee's own shifts, so somebody else's shift id is refused just
        // like an unknown one.
        const shift = shiftsFor(employee).find(({ db_id }) => db_id === working_shift_id);
        if (!shift || rightsOn(shift, employee).length === 0)
          throw new Refusal('Ca này không cần xác nhận nữa');
        shift.storeUserWorkingConfirmation = { description };
        return shift;
      },
    },
    types: {
      StoreUserWorkingShift: {
        // The status number is the index into shiftStatuses.
        status: ({ db_status }: Shift) => shiftStatuses[db_status]?.label,
        apiPermissions: (shift: Shift, _, { employee }) => rightsOn(shift, employee),
      },
    },
  };
});
