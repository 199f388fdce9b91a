import type { Dayjs } from 'dayjs';

import {
  BY_SUPERVISOR,
  BY_TRAINING,
  FAILED,
  NOT_STUDIED,
  POSTPONED,
  REGISTERED,
  STUDIED,
  type CourseAttendeeTrackingStatus,
} from '../../../src/config/trainingStatus';
import { createRandom } from '../../world/createRandom';
import { perWorld } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';
import { FOR_MANAGERS, ONBOARDING, programmes } from './programmes';

export const TIME = 'YYYY-MM-DD HH:mm:ss';

export interface Programme {
  id: string;
  db_id: number;
  code: string;
  name: string;
}

export interface Subject {
  id: string;
  db_id: number;
  code: string;
  name: string;
  group_id: number;
  subjectLevel: Programme;
}

export interface Trainer {
  id: string;
  db_id: number;
  /** Empty for the chain's own people. */
  name: string;
  user: Employee | null;
}

export interface Course {
  db_id: number;
  type: number;
  subject: Subject;
  description: string;
  start_time: string;
  end_time: string;
  min_attendee: number;
  max_attendee: number;
  locationTraining: Store;
  room_id: string;
  room_name: string;
  note: string;
  storeCourseTrainers: Trainer[];
}

export interface Registration {
  id: string;
  db_id: number;
  attendee: Employee;
  course: Course;
  tracking_status: CourseAttendeeTrackingStatus | 'Denied';
  /** Who has said yes so far. */
  approvals: number[];
  /** Why it was denied. */
  denial: string | null;
  checked_in_at: string | null;
  checked_out_at: string | null;
  rate: number | null;
  reason: string | null;
  comment: string | null;
  point: number | null;
}

/** A subject that an employee has to learn, and what has become of it. */
export interface Assignment {
  db_id: number;
  employee: Employee;
  subject: Subject;
  mandatory: number;
  mandatory_completion_date: string | null;
  isPostponed: boolean;
}

const PASS_MARK = 5;
export const hasPassed = ({ point }: Registration) => point !== null && point >= PASS_MARK;

const outsideTrainers = ['ThS. Đặng Thu Thủy', 'DS. CKI. Hồ Minh Nhật'];
const times = [
  [8, 11],
  [13, 16],
  [18, 20],
] as const;

/** What becomes of a subject, by turns, so that each employee has something of everything. */
const fates = [
  'none',
  'waiting',
  'passed',
  'failed',
  'postponed',
  'trainingSaidYes',
  'approved',
  'supervisorSaidYes',
] as const;
type Fate = (typeof fates)[number];

/** The classes of the training department, and everybody's registrations for them. */
export const trainingOf = perWorld((world) => {
  const random = createRandom(24);
  const now = world.now();
  const [home] = world.stores;

  const levels: Programme[] = programmes.map(({ code, name }) => ({
    ...world.newId('StoreCourseGroup'),
    code,
    name,
  }));
  const subjects: Subject[] = programmes.flatMap(({ code, subjects: names }, index) =>
    names.map((name, place) => ({
      ...world.newId('StoreCourseSubject'),
      code: `${code}${String(place + 1).padStart(2, '0')}`,
      name,
      group_id: levels[index]!.db_id,
      subjectLevel: levels[index]!,
    })),
  );
  const learners = [
    ...new Set([
      ...Object.values(world.people),
      ...world.people.areaManager.stores.flatMap((store) => [
        ...world.staffOf(store, 'storeManager'),
        ...world.staffOf(store, 'pharmacist'),
      ]),
    ]),
  ];
  const trainers: Trainer[] = [
    ...outsideTrainers.map((name) => ({ ...world.newId('StoreCourseTrainer'), name, user: null })),
    ...learners
      .filter(({ role }) => role === 'storeManager')
      .slice(1, 4)
      .map((user) => ({ ...world.newId('StoreCourseTrainer'), name: '', user })),
  ];
  const courses: Course[] = [];
  const registrations: Registration[] = [];
  const assigned = new Map<Employee, Assignment[]>();

  function plan(subject: Subject, start: Dayjs, end: Dayjs, place = home!): Course {
    const room = random.whole(1, 3);
    const course: Course = {
      db_id: world.newId('StoreCourse').db_id,
      type: 1,
      subject,
      description: subject.name,
      start_time: start.format(TIME),
      end_time: end.format(TIME),
      min_attendee: 5,
      max_attendee: 30,
      locationTraining: place,
      room_id: `P${room}`,
      room_name: `Phòng ${room}`,
      note: random.next() < 0.4 ? 'Mang theo thẻ nhân viên và sổ tay ghi chép.' : '',
      storeCourseTrainers: [random.oneOf(trainers)],
    };
    courses.push(course);
    return course;
  }

  /** A class within the day, however late it is. */
  function planToday(subject: Subject, fromHour: number, toHour: number) {
    const at = (hours: number) => {
      const time = now.add(hours, 'hour').startOf('hour');
      if (time.isBefore(now, 'day')) return now.startOf('day');
      return time.isAfter(now, 'day') ? now.endOf('day').startOf('minute') : time;
    };
    return plan(subject, at(fromHour), at(toHour));
  }

  function planOn(subject: Subject, days: number) {
    const [from, to] = random.oneOf(times);
    const day = now.startOf('day').add(days, 'day');
    const place = random.oneOf(world.stores.slice(0, 5));
    return plan(subject, day.hour(from).minute(30), day.hour(to).minute(30), place);
  }

  function register(attendee: Employee, course: Course): Registration {
    const registration: Registration = {
      ...world.newId('StoreCourseAttendee'),
      attendee,
      course,
      tracking_status: 'Registered',
      approvals: [],
      denial: null,
      checked_in_at: null,
      checked_out_at: null,
      rate: null,
      reason: null,
      comment: null,
      point: null,
    };
    registrations.push(registration);
    return registration;
  }

  /** One of the two says yes; when both have, the employee may come. */
  function approve(registration: Registration, ...by: number[]) {
    registration.approvals = [...new Set([...registration.approvals, ...by])].sort();
    if (registration.approvals.length === 2) registration.tracking_status = 'Approved';
    return registration;
  }

  const attended = (employee: Employee, course: Course, point: number | null) =>
    Object.assign(approve(register(employee, course), BY_SUPERVISOR, BY_TRAINING), {
      tracking_status: 'Completed',
      checked_in_at: course.start_time,
      checked_out_at: course.end_time,
      point,
    });

  function assignmentsOf(employee: Employee): readonly Assignment[] {
    const known = assigned.get(employee);
    if (known) return known;
    const isManager = ['storeManager', 'areaManager'].includes(employee.role);
    const isInStore = employee.stores.length > 0;
    const own = subjects
      .filter(({ subjectLevel: { code } }) =>
        code === ONBOARDING ? true : code === FOR_MANAGERS ? isManager : isInStore,
      )
      .map((subject): Assignment => {
        const mandatory = Number(subject.subjectLevel.code === ONBOARDING || subject.db_id % 3 === 1);
        const deadline = now.add(10 + subject.db_id * 5, 'day');
        return {
          db_id: employee.db_id * 100 + subject.db_id,
          employee,
          subject,
          mandatory,
          mandatory_completion_date: mandatory ? deadline.format('YYYY-MM-DD') : null,
          isPostponed: fateOf(employee, subject) === 'postponed',
        };
      });
    assigned.set(employee, own);
    return own;
  }

  function fateOf(employee: Employee, subject: Subject): Fate {
    if (subject.subjectLevel.code === ONBOARDING) return 'passed';
    // There is a class today that the pharmacist who signs in hasn't registered for yet.
    if (subject === subjectOfToday && employee === world.people.pharmacist) return 'none';
    return fates[(subject.db_id + employee.db_id) % fates.length]!;
  }

  const [, , fireSafety, counselling] = subjects;
  const subjectOfToday = subjects.find(({ name }) => name === 'Giao tiếp tại quầy')!;
  const colleagues = learners.filter(({ stores }) => stores[0] === home && stores.length === 1);

  const classToAttend = planToday(counselling!, 1, 3);
  const classToRate = planToday(fireSafety!, -5, -2);
  const openClass = planToday(subjectOfToday, 2, 4);
  for (const colleague of colleagues) {
    approve(register(colleague, classToAttend), BY_SUPERVISOR, BY_TRAINING);
    attended(colleague, classToRate, null);
    if (colleague !== world.people.pharmacist) register(colleague, openClass);
  }

  for (const subject of subjects) {
    const [first, second, next, later] = [
      planOn(subject, -70 - subject.db_id),
      planOn(subject, -28 - subject.db_id),
      planOn(subject, 4 + (subject.db_id % 5)),
      planOn(subject, 12 + subject.db_id),
    ];
    for (const employee of learners) {
      const isAssigned = assignmentsOf(employee).some((assignment) => assignment.subject === subject);
      const isRegistered = registrations.some(
        ({ attendee, course }) => attendee === employee && course.subject === subject,
      );
      if (!isAssigned || isRegistered) continue;
      const fate = fateOf(employee, subject);
      if (fate === 'passed') review(attended(employee, second, random.whole(12, 20) / 2));
      if (fate === 'failed') {
        review(attended(employee, first, random.whole(4, 9) / 2));
        review(attended(employee, second, random.whole(6, 9) / 2));
      }
      if (fate === 'waiting') register(employee, next);
      if (fate === 'approved') approve(register(employee, next), BY_SUPERVISOR, BY_TRAINING);
      if (fate === 'supervisorSaidYes') approve(register(employee, later), BY_SUPERVISOR);
      if (fate === 'trainingSaidYes') approve(register(employee, later), BY_TRAINING);
    }
  }

  function review(registration: Registration) {
    Object.assign(registration, {
      rate: random.whole(7, 10),
      reason: 'Giảng viên trình bày dễ hiểu, có nhiều ví dụ tại quầy',
      comment: 'Thêm thời gian thực hành',
    });
  }

  for (const subject of subjects) {
    courses
      .filter((course) => course.subject === subject)
      .sort((a, b) => a.start_time.localeCompare(b.start_time))
      .forEach((course, index) => {
        course.description = `${subject.name} - Lớp ${index + 1}`;
      });
  }

  const attendeesOf = (wanted: Course) =>
    registrations.filter(({ course, tracking_status }) => course === wanted && tracking_status !== 'Denied');

  // One class of those to come has no place left.
  const popular = courses.find(
    (course) => course.subject.name === 'Chăm sóc da và dược mỹ phẩm' && isOpen(course),
  )!;
  popular.max_attendee = Math.max(popular.min_attendee, attendeesOf(popular).length);

  function isOpen({ start_time }: Course) {
    return start_time > world.now().format(TIME);
  }

  /** An employee's registrations for a subject, the latest first. */
  const attemptsAt = (subject: Subject, employee: Employee) =>
    registrations
      .filter(
        ({ attendee, course, tracking_status }) =>
          attendee === employee && course.subject === subject && tracking_status !== 'Denied',
      )
      .reverse();

  return {
    levels,
    subjects,
    trainers,
    courses,
    registrations,
    learners,
    assignmentsOf,
    attendeesOf,
    attemptsAt,
    isOpen,
    register,
    approve,

    /** How far the employee is with a subject: one of the learning statuses. */
    statusOf({ subject, employee, isPostponed }: Assignment) {
      const [latest] = attemptsAt(subject, employee);
      if (!latest) return isPostponed ? POSTPONED : NOT_STUDIED;
      if (latest.tracking_status !== 'Completed') return REGISTERED;
      return latest.point === null || hasPassed(latest) ? STUDIED : FAILED;
    },
  };
});
