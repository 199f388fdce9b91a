import { defineFeature } from '../../defineFeature';
import { pageFrom1, record, records, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import { NEW, shiftsOf, type Shift } from '../shifts/createShifts';

interface Page {
  page?: string;
  limit?: string;
}

const uidOf = ({ db_id }: Shift) => `attendance-${db_id}`;

const plannedShift = ({ db_id, working_date, store, storeWorkingShift: planned }: Shift) => ({
  id: db_id,
  working_date,
  store_name: store.name,
  shift_name: planned.name,
  shift_start_time: planned.start_time,
  shift_end_time: planned.end_time,
});

const attendance = (shift: Shift) => ({
  ...plannedShift(shift),
  uid: uidOf(shift),
  status: shift.db_status,
  total_working_time: shift.total_working_time,
});

/** The shifts once more, as the HR service knows them. */
export default defineFeature((world) => {
  const shiftsFor = shiftsOf(world);
  const latestFirst = (employee: Employee, isWanted: (shift: Shift) => boolean) =>
    shiftsFor(employee).filter(isWanted).reverse();

  return {
    rest: {
      'GET /portal/hris-svc/api/v1/working-shifts': ({ page, limit }: Page, { employee }) => {
        const planned = latestFirst(employee, ({ db_status }) => db_status === NEW);
        return records(pageFrom1(planned, page, limit).map(plannedShift));
      },
      'GET /portal/hris-svc/api/v1/attendances': ({ page, limit }: Page, { employee }) => {
        const worked = latestFirst(employee, ({ db_status }) => db_status !== NEW);
        return records(pageFrom1(worked, page, limit).map(attendance));
      },
      'GET /portal/hris-svc/api/v1/attendances/:uid': ({ uid }: { uid: string }, { employee }) => {
        const shift = shiftsFor(employee).find((each) => uidOf(each) === uid);
        if (!shift) throw new Refusal('Không tìm thấy dữ liệu chấm công', 404);
        return record({
          ...attendance(shift),
          storeUserWorkingConfirmation: shift.storeUserWorkingConfirmation,
          confirmed_reason: shift.confirmed_reason,
          attendances: shift.storeUserWorkingShiftTrackings.map(({ db_status, created_at }) => ({
            type: db_status,
            created_at,
          })),
        });
      },
    },
  };
});
