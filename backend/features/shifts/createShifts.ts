/*
 * Plans each employee's shifts in memory and holds the two steps that change them, checkIn and
 * checkOut. On the first request plan walks day by day from 100 days ago to the end of next month,
 * plays out the past ones with the same two steps, and adds the explanations already given. The
 * result is kept per employee and handed out again as the same objects, so later check-ins change
 * the plan itself. The generator is seeded with the employee's id, so the draws repeat from run to
 * run.
 */
import dayjs, { type Dayjs } from 'dayjs';

import { createRandom } from '../../world/createRandom';
import { perWorld } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';

/** By the value that a shift carries. */
export const shiftStatuses = [
  { value: 'New', label: 'Chưa vào ca' },
  { value: 'Checked_In', label: 'Đang trong ca' },
  { value: 'Checked_Out', label: 'Đã kết thúc ca' },
  { value: 'Completed', label: 'Hoàn thành' },
  { value: 'Absent', label: 'Vắng mặt' },
  { value: 'Partially_Completed', label: 'Chưa hoàn thành' },
] as const;

/**
 * These are positions in shiftStatuses, so both lists must keep the same order.
 */
export const [NEW, CHECKED_IN, CHECKED_OUT, COMPLETED, ABSENT, PARTIALLY_COMPLETED] = [0, 1, 2, 3, 4, 5];

const early = { db_id: 3, name: 'Ca khuya', start_time: '00:00:00', end_time: '06:30:00', type: 0 };
/**
 * Also gives the type of every storeWorkingShift, so the other shifts need the same fields.
 */
const morning = { db_id: 1, name: 'Ca sáng', start_time: '06:30:00', end_time: '14:30:00', type: 0 };
const afternoon = { db_id: 2, name: 'Ca chiều', start_time: '14:30:00', end_time: '22:30:00', type: 0 };
/** Stock-taking, which runs over midnight. */
const night = { db_id: 14, name: 'Ca kiểm kê', start_time: '22:00:00', end_time: '06:00:00', type: 1 };

interface ShiftEvent {
  id: string;
  db_status: number;
  status: string;
  created_at: string;
}

/**
 * Times are local texts in the TIME format, and total_working_time is in seconds.
 */
export interface Shift {
  db_id: number;
  working_date: string;
  db_status: number;
  checked_in_at: string | null;
  checked_out_at: string | null;
  shift_rest_time: number;
  total_working_time: number;
  store: Store;
  storeWorkingShift: typeof morning;
  storeUserWorkingConfirmation: { description: string } | null;
  confirmed_reason: string | null;
  storeUserWorkingShiftTrackings: ShiftEvent[];
  user: Employee;
}

const DAY = 'YYYY-MM-DD';
const TIME = 'YYYY-MM-DD HH:mm:ss';
const DAYS_BACK = 100;

function track(shift: Shift, db_status: number, status: string, created_at: string) {
  const events = shift.storeUserWorkingShiftTrackings;
  // The number in the id is the event's place within its shift, so ids stay unique as long as
  // events are only added.
  events.push({ id: `ShiftEvent-${shift.db_id}-${events.length + 1}`, db_status, status, created_at });
}

export function checkIn(shift: Shift, time: Dayjs) {
  const created_at = time.format(TIME);
  track(shift, 1, 'Vào ca', created_at);
  Object.assign(shift, { db_status: CHECKED_IN, checked_in_at: created_at, checked_out_at: null });
}

export function checkOut(shift: Shift, time: Dayjs) {
  const created_at = time.format(TIME);
  track(shift, 2, 'Kết thúc ca', created_at);
  // Adds to the total because a shift can be started and ended more than once. It needs
  // checked_in_at, so checkIn must come first: from 06:25:00 to 14:35:00 adds 29_400 seconds.
  shift.total_working_time += dayjs(created_at).diff(shift.checked_in_at, 'second');
  Object.assign(shift, { db_status: CHECKED_OUT, checked_out_at: created_at });
}

/** Everybody's shifts, from a good three months ago to the end of next month; planned when first asked for. */
export const shiftsOf = perWorld((world) => {
  // Keyed by the employee object itself, so an equal copy would get a plan of its own.
  const planned = new Map<Employee, Shift[]>();

  /** Today's, so that there is a shift to start whenever somebody tries. */
  function shiftUnderWay() {
    const time = world.now().format('HH:mm:ss');
    // The latest start comes first, so 15:00 finds the afternoon, 10:00 the morning, and 03:00
    // neither, which leaves the early shift. Texts compare correctly because every part has two
    // digits.
    return [afternoon, morning].find(({ start_time }) => start_time <= time) ?? early;
  }

  function plan(employee: Employee): Shift[] {
    const store = employee.role === 'warehouse' ? world.depot : employee.stores[0];
    if (!store) return [];
    // All draws below come from this one sequence, so adding, dropping or moving one changes every
    // shift planned after it.
    const random = createRandom(employee.db_id);
    const yesterday = world.now().subtract(1, 'day').format(DAY);
    /** There is always something for the first store's manager to answer. */
    const hasForgotten = ({ working_date }: Shift) =>
      store === world.stores[0] && isColleague && working_date === yesterday;
    /** The pharmacist who signs in has still to ask for confirmations; half of the others have. */
    const isColleague = employee.role === 'pharmacist' && employee !== world.people.pharmacist;
    const hasAsked = (shift: Shift) => isColleague && (shift.db_id % 2 === 0 || hasForgotten(shift));
    const today = world.now().startOf('day');
    // On 10 March this is 51, which reaches 30 April.
    const daysAhead = today.add(1, 'month').endOf('month').diff(today, 'day');
    const shifts: Shift[] = [];

    for (let offset = -DAYS_BACK; offset <= daysAhead; offset++) {
      const day = today.add(offset, 'day');
      // One fixed weekday for each employee: with db_id 3 it is Thursday, as 4 + 3 = 7. Today is
      // planned even then.
      const isDayOff = (day.day() + employee.db_id) % 7 === 0;
      if (isDayOff && offset !== 0) continue;
      // Morning and afternoon alternate in blocks of seven days counted from today. floor puts
      // offsets -7 to -1 together in block -1, an afternoon week, where truncating would add most
      // of them to block 0.
      const usual = Math.floor(offset / 7) % 2 === 0 ? morning : afternoon;
      const storeWorkingShift = offset === 0 ? shiftUnderWay() : random.next() < 0.05 ? night : usual;
      // The id encodes employee and day: employee 5 has 5100 today and 5099 yesterday. The offsets
      // stay far below 1000, so employees' ids can't overlap.
      const shift: Shift = {
        db_id: employee.db_id * 1000 + DAYS_BACK + offset,
        working_date: day.format(DAY),
        db_status: NEW,
        checked_in_at: null,
        checked_out_at: null,
        shift_rest_time: 1800,
        total_working_time: 0,
        store,
        storeWorkingShift,
        storeUserWorkingConfirmation: null,
        confirmed_reason: null,
        storeUserWorkingShiftTrackings: [],
        user: employee,
      };
      // Must come before ask, which goes by the status set here. Today's and later shifts stay
      // NEW, so ask leaves them alone.
      if (offset < 0) work(shift, day);
      if (hasAsked(shift)) ask(shift);
      shifts.push(shift);
    }

    function ask(shift: Shift) {
      if (shift.db_status === ABSENT)
        shift.storeUserWorkingConfirmation = { description: 'Em có đi làm nhưng quên chấm công' };
      if (shift.db_status === PARTIALLY_COMPLETED)
        shift.storeUserWorkingConfirmation = { description: 'Em quên kết thúc ca, hết ca em mới về' };
    }

    /** What became of a shift in the past. */
    function work(shift: Shift, day: Dayjs) {
      const drawn = random.next();
      const luck = hasForgotten(shift) ? 0 : drawn;
      // The draw falls into bands: below 0.05 absent, below 0.09 never checked out, below 0.15
      // left early, and otherwise a full shift. A forgotten shift has 0 and so is always absent.
      if (luck < 0.05) {
        shift.db_status = ABSENT;
        return;
      }
      const [hour, minute] = shift.storeWorkingShift.start_time.split(':').map(Number);
      const start = day.hour(hour!).minute(minute!);
      checkIn(shift, start.subtract(random.whole(1, 14), 'minute'));
      // Replaces the CHECKED_IN that checkIn has just set. Left as it was, a past shift would be
      // taken for the one being worked now.
      shift.db_status = PARTIALLY_COMPLETED;
      if (luck < 0.09) return; // Went home without ending the shift.
      const isEarly = luck < 0.15;
      // Counted from the planned start, not from the check-in: a full morning shift ends between
      // 14:30 and 14:45, an early one between 09:30 and 13:10.
      checkOut(shift, start.add(isEarly ? random.whole(180, 400) : random.whole(480, 495), 'minute'));
      shift.db_status = isEarly ? PARTIALLY_COMPLETED : COMPLETED;
      if (luck > 0.95) {
        shift.storeUserWorkingConfirmation = { description: 'Máy hết pin nên em kết thúc ca trễ' };
        shift.confirmed_reason = 'Đã đối chiếu camera, đúng giờ';
      }
    }

    return shifts;
  }

  return (employee: Employee): readonly Shift[] => {
    // Planned once only, so the days are counted from the day of this first request, and check-ins
    // made since then are kept.
    if (!planned.has(employee)) planned.set(employee, plan(employee));
    return planned.get(employee)!;
  };
});
