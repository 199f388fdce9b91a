import dayjs from 'dayjs';

import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { Employee, Role } from '../../world/employees';
import { driversOf } from '../slips/driversOf';
import { COMPLETED, shiftsOf, type Shift } from '../shifts/createShifts';
import { findShifts, isRequestWaiting, rightsOn, type ShiftSearch } from '../shifts/findShifts';

interface StaffSearch extends ShiftSearch {
  employee_id?: number | null;
  store_id?: number | null;
  requesting?: number | null;
}

interface PeopleSearch {
  type?: 'Employee' | 'Shipper' | null;
  employee_id_like?: string | null;
  license_plate_number_like?: string | null;
  name_like?: string | null;
  page?: number | null;
  limit?: number | null;
}

const managed: Partial<Record<Role, readonly Role[]>> = {
  storeManager: ['pharmacist'],
  areaManager: ['pharmacist', 'storeManager'],
};

/** The hours of a shift as they were planned, without its rest, in seconds. */
function plannedTime({ storeWorkingShift: { start_time, end_time }, shift_rest_time }: Shift) {
  const seconds = dayjs(`2026-01-01 ${end_time}`).diff(`2026-01-01 ${start_time}`, 'second');
  return (seconds > 0 ? seconds : seconds + 24 * 3600) - shift_rest_time;
}

/** Managers look at the shifts of their staff, and answer who asks for a confirmation. */
export default defineFeature((world) => {
  const staffOf = (manager: Employee) =>
    world.employees.filter(
      ({ role, stores: [store] }) =>
        managed[manager.role]?.includes(role) && store && manager.stores.includes(store),
    );
  const staffShifts = (manager: Employee) =>
    staffOf(manager)
      .flatMap(shiftsOf(world))
      .sort((a, b) => a.working_date.localeCompare(b.working_date));

  return {
    query: {
      manageStoreUserWorkingShift: (search: StaffSearch, { employee }) => {
        const found = findShifts(staffShifts(employee), search).filter(
          (shift) =>
            (search.employee_id == null || shift.user.db_id === search.employee_id) &&
            (search.store_id == null || shift.store.db_id === search.store_id) &&
            (search.requesting !== 1 || isRequestWaiting(shift)),
        );
        if (search.order_type === 'desc') found.reverse();
        return pageFrom1(found, search.page, search.limit ?? found.length);
      },
      appUser: ({
        type,
        employee_id_like,
        license_plate_number_like,
        name_like,
        page,
        limit,
      }: PeopleSearch) => {
        const name = (name_like ?? '').toLowerCase();
        const isNamed = (person: { name: string }) => person.name.toLowerCase().includes(name);
        const found =
          type === 'Shipper'
            ? driversOf(world).filter(({ license_plate_number: plate }) =>
                plate.includes((license_plate_number_like ?? '').toUpperCase()),
              )
            : world.employees.filter(({ employee_id }) => employee_id.includes(employee_id_like ?? ''));
        return pageFrom1(found.filter(isNamed), page, limit);
      },
    },
    mutation: {
      completeStoreUserWorkingShift: (
        { working_shift_id, description }: { working_shift_id: number; description: string },
        { employee },
      ) => {
        const shift = staffShifts(employee).find(({ db_id }) => db_id === working_shift_id);
        if (!shift || rightsOn(shift, employee).length === 0)
          throw new Refusal('Ca này không chờ xác nhận nữa');
        if (!description.trim()) throw new Refusal('Bạn phải nhập lý do');
        return Object.assign(shift, {
          db_status: COMPLETED,
          confirmed_reason: description,
          total_working_time: plannedTime(shift),
        });
      },
    },
  };
});
