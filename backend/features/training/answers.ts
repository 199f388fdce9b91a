import {
  FAILED,
  learningStatuses,
  NOT_STUDIED,
  POSTPONED,
  STUDIED,
} from '../../../src/config/trainingStatus';
import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import {
  hasPassed,
  trainingOf,
  type Assignment,
  type Course,
  type Programme,
  type Registration,
} from './createTraining';
import { byStart, includes, isInMonth, type Page } from './searches';

interface CourseSearch extends Page {
  subject_id?: number | null;
  start_time_from?: string | null;
  name_like?: string | null;
}

interface SubjectSearch extends Page {
  id?: number | null;
  mandatory_completion_date?: string | null;
  tracking_status?: string | null;
  subject_name?: string | null;
  filter_approved_by?: number[] | null;
  group_id?: number | null;
  status?: number[] | null;
  schedule_month?: number | null;
  start_time_from?: string | null;
  start_time_to?: string | null;
}

/** An assigned subject with one of its registrations, the latest as a rule. */
interface SubjectUser extends Assignment {
  registration?: Registration;
}

const stillToLearn = [NOT_STUDIED, FAILED, POSTPONED];
const NEVER = '9999';

/** What learners have to learn, how far they are, and where they can register. */
export default defineFeature((world) => {
  const training = trainingOf(world);

  const withLatest = (assignment: Assignment): SubjectUser => ({
    ...assignment,
    registration: training.attemptsAt(assignment.subject, assignment.employee)[0],
  });

  const byDeadline = (a: Assignment, b: Assignment) =>
    (a.mandatory_completion_date ?? NEVER).localeCompare(b.mandatory_completion_date ?? NEVER);

  function subjectOf(registrationId: number, employee: Employee): SubjectUser[] {
    const registration = training.registrations.find(
      ({ db_id, attendee }) => db_id === registrationId && attendee === employee,
    );
    return training
      .assignmentsOf(employee)
      .filter(({ subject }) => subject === registration?.course.subject)
      .map((assignment) => ({ ...assignment, registration }));
  }

  function findSubjects(search: SubjectSearch, employee: Employee): SubjectUser[] {
    if (search.id != null) return subjectOf(search.id, employee);
    const { group_id, status, tracking_status, schedule_month } = search;
    const isToLearn = Boolean(search.mandatory_completion_date) || (group_id != null && !status);
    const steps = search.filter_approved_by ?? [];
    const year = world.now().year();
    const rows = training
      .assignmentsOf(employee)
      .map(withLatest)
      .filter((row) => {
        const { subject, registration } = row;
        const learned = training.statusOf(row);
        return (
          (group_id == null || subject.group_id === group_id) &&
          (!isToLearn || stillToLearn.includes(learned)) &&
          (!status?.length || status.includes(learned)) &&
          includes(subject.name, search.subject_name) &&
          (steps.length === 0 || steps.some((step) => registration?.approvals.includes(step))) &&
          (!tracking_status ||
            (tracking_status === 'Schedule'
              ? registration !== undefined
              : registration?.tracking_status === tracking_status))
        );
      });
    if (!tracking_status) return isToLearn ? rows.sort(byDeadline) : rows;

    const attended = rows
      .filter((row): row is SubjectUser & { registration: Registration } => row.registration !== undefined)
      .filter(
        ({ registration: { course } }) =>
          (schedule_month == null || isInMonth(course, schedule_month, year)) &&
          course.start_time >= (search.start_time_from ?? '') &&
          course.start_time <= (search.start_time_to ?? NEVER),
      )
      .sort((a, b) => byStart(a.registration, b.registration));
    return tracking_status === 'Completed' ? attended.reverse() : attended;
  }

  const subjectsIn = ({ db_id }: Programme, employee: Employee) =>
    training.assignmentsOf(employee).filter(({ subject }) => subject.group_id === db_id);

  return {
    query: {
      storeCourses: ({ subject_id, start_time_from, name_like, page, limit }: CourseSearch) => {
        const found = training.courses
          .filter(
            ({ subject, start_time, description }) =>
              (subject_id == null || subject.db_id === subject_id) &&
              start_time >= (start_time_from ?? '') &&
              includes(description, name_like),
          )
          .sort((a, b) => a.start_time.localeCompare(b.start_time));
        return pageFrom1(found, page, limit);
      },
      storeCourseSubjectUser: (search: SubjectSearch, { employee }) =>
        pageFrom1(findSubjects(search, employee), search.page, search.limit),
      storeCourseUserPrograms: (_, { employee }) =>
        training.levels.filter((level) => subjectsIn(level, employee).length > 0),
      storeCourseUserResult: ({ attendee_id }: { attendee_id: number }, { employee }) => {
        const result = training.registrations.find(
          ({ db_id, attendee }) => db_id === attendee_id && attendee === employee,
        );
        if (!result) throw new Refusal('Không tìm thấy kết quả học tập');
        return result;
      },
    },
    mutation: {
      storeCourseRegister: ({ course: course_id }: { course: number }, { employee }) => {
        const course = training.courses.find(({ db_id }) => db_id === course_id);
        const assignment = training
          .assignmentsOf(employee)
          .find(({ subject }) => subject === course?.subject);
        if (!course || !assignment) throw new Refusal('Lớp học này không thuộc chương trình của bạn');
        if (!training.isOpen(course)) throw new Refusal('Lớp học này đã hết hạn đăng ký');
        if (!stillToLearn.includes(training.statusOf(assignment)))
          throw new Refusal('Bạn đã đăng ký hoặc đã học môn này');
        if (training.attendeesOf(course).length >= course.max_attendee)
          throw new Refusal('Lớp học đã đủ học viên, vui lòng chọn lớp khác');
        return training.register(employee, course);
      },
    },
    types: {
      StoreCourseV2: {
        id: ({ db_id }: Course) => `StoreCourseV2-${db_id}`,
        location_id: ({ locationTraining }: Course) => locationTraining.code,
        attendees_count: (course: Course) => training.attendeesOf(course).length,
        storeCourseAttendees: training.attendeesOf,
      },
      StoreCourseAttendee: {
        status: ({ tracking_status }: Registration) => tracking_status,
        db_status: ({ approvals }: Registration) => approvals.at(-1) ?? 0,
        pass: (registration: Registration) =>
          registration.point === null ? null : hasPassed(registration) ? 'Đậu' : 'Rớt',
        user: ({ attendee }: Registration) => attendee,
        subject: ({ course }: Registration) => course.subject,
        storeCourseTrackings: ({ approvals }: Registration) => approvals.map((db_status) => ({ db_status })),
        historyAttendees: (registration: Registration) =>
          training
            .attemptsAt(registration.course.subject, registration.attendee)
            .filter(({ db_id }) => db_id < registration.db_id),
      },
      StoreCourseSubjectUser: {
        courses_count: ({ subject }: SubjectUser) =>
          training.courses.filter((course) => course.subject === subject && training.isOpen(course)).length,
        course_attendee: ({ registration }: SubjectUser) => registration,
        course_attendee_id: ({ registration }: SubjectUser) => registration?.db_id,
        course: ({ registration }: SubjectUser) => registration?.course,
        status: training.statusOf,
        tracking_status: ({ registration }: SubjectUser) =>
          ['Checked In', 'Completed'].indexOf(registration?.tracking_status ?? '') + 1,
        is_completed: ({ registration }: SubjectUser) =>
          Number(registration?.tracking_status === 'Completed'),
      },
      StoreCourseGroup: {
        total_subjects: (level: Programme, _, { employee }) => subjectsIn(level, employee).length,
        total_completed_subjects: (level: Programme, _, { employee }) =>
          subjectsIn(level, employee).filter((subject) => training.statusOf(subject) === STUDIED).length,
        count_subjects_status: (level: Programme, _, { employee }) => {
          const statuses = subjectsIn(level, employee).map(training.statusOf);
          return learningStatuses
            .map(({ value: status }) => ({
              status,
              total: statuses.filter((other) => other === status).length,
            }))
            .filter(({ total }) => total > 0);
        },
      },
    },
  };
});
