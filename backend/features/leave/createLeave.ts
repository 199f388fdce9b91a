/*
 * Holds the leave requests and the balance that goes with them. At the first call for an employee,
 * requestsOf makes up a history through plan and keeps it; new requests come in through add, and
 * file builds the record in both cases. The balance lies in two places, remain_leave on the
 * employee and leftFromLastYear here, and add and end must move both by the figures stored in the
 * request.
 */
import type { Dayjs } from 'dayjs';

import {
  APPROVED,
  CANCELLED,
  DECLINED,
  FIRST_APPROVED,
  NEED_VERIFY,
  NEW,
  NO_NEED,
  VERIFIED,
  VERIFYING,
} from '../../../src/config/leaveStatus';
import { createRandom } from '../../world/createRandom';
import { perWorld } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';

interface LeaveType {
  db_id: number;
  code: string;
  name: string;
  description: string;
  isAnnual?: boolean;
  /** So many days are paid although they are not annual leave. */
  paidDays?: number;
  needsCertificate?: boolean;
}

const annual: LeaveType = {
  db_id: 1,
  code: 'PN',
  name: 'Phép năm',
  description: 'Trừ vào số ngày phép còn lại, hưởng nguyên lương.',
  isAnnual: true,
};
const sick: LeaveType = {
  db_id: 2,
  code: 'OM',
  name: 'Nghỉ ốm',
  description: 'Bảo hiểm xã hội chi trả khi có giấy chứng nhận của cơ sở y tế.',
  needsCertificate: true,
};
const unpaid: LeaveType = {
  db_id: 3,
  code: 'KL',
  name: 'Nghỉ không lương',
  description: 'Dành cho việc riêng khi bạn đã hết phép năm.',
};
const wedding: LeaveType = {
  db_id: 4,
  code: 'KH',
  name: 'Nghỉ kết hôn',
  description: 'Hưởng nguyên lương 3 ngày. Cần giấy chứng nhận kết hôn.',
  paidDays: 3,
  needsCertificate: true,
};
const mourning: LeaveType = {
  db_id: 5,
  code: 'TG',
  name: 'Nghỉ tang',
  description: 'Hưởng nguyên lương 3 ngày khi người thân qua đời.',
  paidDays: 3,
};

export const leaveTypes = [annual, sick, unpaid, wedding, mourning];

export interface LeaveRequest {
  db_id: number;
  code: string;
  db_status: number;
  start_date_off: string;
  end_date_off: string;
  description: string;
  total_day_off: number;
  paid_day: number;
  annual_leave_day: number;
  /** How many of those days had been left over from last year. */
  from_last_year: number;
  created_at: string;
  verified_at: string | null;
  db_verify_status: number;
  emergency_phone: string | null;
  images: string[];
  storeDateOffType: LeaveType;
  user: Employee;
  personInCharge: Employee | null;
  store: Store | null;
}

interface Application {
  user: Employee;
  type: LeaveType;
  start: Dayjs;
  end: Dayjs;
  description: string;
  phone: string | null;
  substitute: Employee | null;
  createdAt: Dayjs;
}

/**
 * Keyed by the code of the leave type; ask has a general sentence for codes without an entry.
 */
const reasons: Record<string, string[]> = {
  PN: ['Em về quê thăm gia đình', 'Em đi du lịch với gia đình', 'Em có việc riêng', 'Em đưa con đi nhập học'],
  OM: ['Em bị sốt, bác sĩ cho nghỉ', 'Em khám và điều trị đau dạ dày', 'Em bị cảm cúm'],
  KL: ['Em lo giấy tờ nhà đất', 'Em có việc gia đình'],
};

/**
 * Days in this form sort as text in calendar order, which the overlap check and the date filters
 * rely on.
 */
const DAY = 'YYYY-MM-DD';
export const TIME = 'YYYY-MM-DD HH:mm:ss';

/** Asked for, and neither refused nor taken back. */
export const isOpen = ({ db_status }: LeaveRequest) => db_status !== DECLINED && db_status !== CANCELLED;

/** Everybody's leave over the last two years and what is still to come; made up when first asked for. */
export const leaveOf = perWorld((world) => {
  const byEmployee = new Map<Employee, LeaveRequest[]>();
  const leftFromLastYear = new Map<Employee, number>();

  // Until add or end stores a figure, it is derived: employee 7 with 12 days remaining has min(12,
  // 7 % 4) = 3 from last year.
  const lastYearOf = (employee: Employee) =>
    leftFromLastYear.get(employee) ?? Math.min(employee.remain_leave, employee.db_id % 4);

  // Adds the request to the given list but leaves the balance alone, so the made-up history takes
  // no days off.
  function file(list: LeaveRequest[], application: Application): LeaveRequest {
    const { user, type, start, end, description, phone, substitute, createdAt } = application;
    // Counts both ends, and weekends too.
    const days = end.diff(start, 'day') + 1;
    // The numbers run separately for each employee and start from db_id * 1000; action in
    // answers.ts divides by 1000 to get back to the owner.
    const { db_id } = world.newId(`DateOffRequest of ${user.db_id}`, user.db_id * 1000);
    // Of a 5-day wedding leave, paid_day is 3; of a 2-day one, it is 2. Annual leave is counted in
    // annual_leave_day instead and has a paid_day of 0.
    const request: LeaveRequest = {
      db_id,
      code: `NP${db_id}`,
      db_status: NEW,
      start_date_off: start.format(DAY),
      end_date_off: end.format(DAY),
      description,
      total_day_off: days,
      paid_day: Math.min(days, type.paidDays ?? 0),
      annual_leave_day: type.isAnnual ? days : 0,
      from_last_year: 0,
      created_at: createdAt.format(TIME),
      verified_at: null,
      db_verify_status: type.needsCertificate ? NEED_VERIFY : NO_NEED,
      emergency_phone: phone,
      images: [],
      storeDateOffType: type,
      user,
      personInCharge: substitute,
      store: user.stores[0] ?? null,
    };
    list.push(request);
    return request;
  }

  function plan(user: Employee) {
    // Seeded by the employee, so the draws for one person don't depend on who was asked about
    // before. An added or moved draw changes those after it.
    const random = createRandom(user.db_id * 31);
    const today = world.now().startOf('day');
    const colleagues = world.employees.filter(
      (other) => other !== user && other.stores[0] === user.stores[0] && other.role === user.role,
    );
    const list: LeaveRequest[] = [];

    // Here startsIn counts from today, negative for the past, and days includes the first one: 12
    // and 2 give the 12th and 13th day from now.
    function ask(type: LeaveType, startsIn: number, days: number, db_status: number) {
      const start = today.add(startsIn, 'day');
      // Sick leave is filed on its first day; other types some days before the start, or before
      // today if the leave is still to come.
      const filedAhead = type === sick ? 0 : random.whole(4, 9);
      const request = file(list, {
        user,
        type,
        start,
        end: start.add(days - 1, 'day'),
        description: random.oneOf(reasons[type.code] ?? ['Em xin nghỉ theo chế độ']),
        phone: user.phone,
        substitute: colleagues.length > 0 ? random.oneOf(colleagues) : null,
        // What is still to come was asked for lately.
        createdAt: (startsIn > 0 ? today : start)
          .subtract(filedAhead, 'day')
          .add(random.whole(480, 1200), 'minute'),
      });
      // A request leaves file as NEW, so the wanted state is set afterwards.
      return Object.assign(request, { db_status });
    }
    function certify(request: LeaveRequest, db_verify_status: number) {
      request.images = [world.picture('Giấy chứng nhận')];
      request.db_verify_status = db_verify_status;
      if (db_verify_status === VERIFIED) request.verified_at = `${request.end_date_off} 16:20:00`;
    }

    ask(annual, 12, 2, NEW);
    ask(annual, 26, 4, user.db_id % 2 ? NEW : FIRST_APPROVED);
    ask(unpaid, 47, 1, APPROVED);
    ask(sick, -6, 2, APPROVED);
    certify(ask(sick, -17, 1, APPROVED), VERIFYING);
    // Steps of 33 days and at most 3 days of leave keep these requests from overlapping. The first
    // starts 50 days ago, the last 644.
    for (let index = 1; index <= 19; index++) {
      // Repeated entries raise the odds: annual leave has three of the five places.
      const type = random.oneOf([annual, annual, annual, sick, unpaid]);
      const status = random.oneOf([APPROVED, APPROVED, APPROVED, APPROVED, DECLINED, CANCELLED]);
      const request = ask(type, -17 - index * 33, random.whole(1, 3), status);
      if (type === sick && status === APPROVED) certify(request, VERIFIED);
    }
    return list;
  }

  function requestsOf(employee: Employee) {
    const list = byEmployee.get(employee) ?? plan(employee);
    // Keeps the array itself, because add puts new requests into it.
    byEmployee.set(employee, list);
    return list;
  }

  return {
    requestsOf,
    lastYearOf,

    // Takes the days off at once, while the request is still NEW. With 12 days remaining, 3 of
    // them from last year, 5 annual days set from_last_year to 3, leave 0 of last year's and bring
    // remain_leave to 7. Other types have 0 annual days and change neither figure.
    add(application: Omit<Application, 'createdAt'>) {
      const request = file(requestsOf(application.user), { ...application, createdAt: world.now() });
      const { user, annual_leave_day: days } = request;
      // What was left over from last year goes first.
      request.from_last_year = Math.min(days, lastYearOf(user));
      // Stored before remain_leave drops, since lastYearOf falls back on that balance while
      // nothing is stored.
      leftFromLastYear.set(user, lastYearOf(user) - request.from_last_year);
      user.remain_leave -= days;
      return request;
    },

    /** Ends a request that won't be taken, and gives its days back. */
    end(request: LeaveRequest, db_status: number) {
      // Must run once per request, as a second call would give the days back again. The rights see
      // to that: a declined or cancelled request can be neither declined nor cancelled.
      const { user, annual_leave_day, from_last_year } = request;
      request.db_status = db_status;
      leftFromLastYear.set(user, lastYearOf(user) + from_last_year);
      user.remain_leave += annual_leave_day;
    },
  };
});
