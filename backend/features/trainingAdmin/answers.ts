import { BY_SUPERVISOR, BY_TRAINING } from '../../../src/config/trainingStatus';
import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import { manages } from '../leave/leaveRights';
import { TIME, trainingOf, type Registration } from '../training/createTraining';
import { byStart, includes, isCalled, isInMonth, isTrainerCalled, type Page } from '../training/searches';

interface Search extends Page {
  course?: number[] | null;
  attendee?: number[] | null;
  subject?: number[] | null;
  subject_level?: number[] | null;
  trainer_like?: string | null;
  tracking_status?: string | null;
  schedule_month?: number | null;
  employee_name_like?: string | null;
}

interface NameSearch extends Page {
  name_like?: string | null;
}

interface Decision {
  course_attendee?: number | null;
  action: string;
  reason?: string | null;
  course_attendee_multi?: number[] | null;
}

/** Classes that begin within these days have the training department's approval at once. */
const DAYS_OF_NOTICE = 3;

const isWanted = (db_id: number, wanted?: number[] | null) => !wanted?.length || wanted.includes(db_id);
const hasSaidYes = ({ approvals }: Registration) => approvals.includes(BY_SUPERVISOR);

/** What supervisors see and decide: the registrations of the people they manage. */
export default defineFeature((world) => {
  const training = trainingOf(world);

  const managedRegistrations = (manager: Employee) =>
    training.registrations.filter(
      ({ attendee, tracking_status }) => manages(manager, attendee) && tracking_status !== 'Denied',
    );

  function find(search: Search, manager: Employee) {
    const { tracking_status, schedule_month } = search;
    return managedRegistrations(manager)
      .filter((registration) => {
        const { course, attendee } = registration;
        const isCompleted = registration.tracking_status === 'Completed';
        return (
          isWanted(course.db_id, search.course) &&
          isWanted(attendee.db_id, search.attendee) &&
          isWanted(course.subject.db_id, search.subject) &&
          isWanted(course.subject.group_id, search.subject_level) &&
          (!search.trainer_like ||
            course.storeCourseTrainers.some((trainer) => isTrainerCalled(trainer, search.trainer_like))) &&
          isCalled(attendee, search.employee_name_like) &&
          (schedule_month == null || isInMonth(course, schedule_month, world.now().year())) &&
          (tracking_status !== 'Registered' || !hasSaidYes(registration)) &&
          (tracking_status !== 'Approved' || (hasSaidYes(registration) && !isCompleted))
        );
      })
      .sort(byStart);
  }

  function decide(registration: Registration, { action, reason }: Decision) {
    if (action === 'Deny') {
      Object.assign(registration, { tracking_status: 'Denied', denial: reason });
      return;
    }
    const noticeEnds = world.now().add(DAYS_OF_NOTICE, 'day').format(TIME);
    const isSoon = registration.course.start_time <= noticeEnds;
    training.approve(registration, BY_SUPERVISOR, ...(isSoon ? [BY_TRAINING] : []));
  }

  const named = <Row>(rows: readonly Row[], nameOf: (row: Row) => string, search: NameSearch) =>
    pageFrom1(
      rows.filter((row) => includes(nameOf(row), search.name_like)),
      search.page,
      search.limit,
    );

  return {
    query: {
      storeCourseRegistrationTraining: (search: Search, { employee }) =>
        pageFrom1(find(search, employee), search.page, search.limit),
      storeCourseSubjects: (search: NameSearch) => named(training.subjects, ({ name }) => name, search),
      storeCourseSubjectLevels: (search: NameSearch) => named(training.levels, ({ name }) => name, search),
      storeCourseAttendees: (search: NameSearch, { employee }) => {
        const attendees = new Set(managedRegistrations(employee).map(({ attendee }) => attendee));
        return named([...attendees], ({ name, employee_id }) => `${name} ${employee_id}`, search);
      },
      storeCourseTrainers: (search: NameSearch) =>
        named(
          training.trainers.map(({ db_id, name, user }) => ({ db_id, name: name || user!.name })),
          ({ name }) => name,
          search,
        ),
    },
    mutation: {
      storeCourseApproveDenyRegistration: (decision: Decision, { employee }) => {
        const { course_attendee, course_attendee_multi, action } = decision;
        if (action !== 'Approve' && action !== 'Deny') throw new Refusal('Thao tác không hợp lệ');
        const wanted = course_attendee_multi ?? [course_attendee];
        const registrations = managedRegistrations(employee).filter(({ db_id }) => wanted.includes(db_id));
        if (registrations.length === 0 || registrations.length < wanted.length)
          throw new Refusal('Không tìm thấy đăng ký đào tạo');
        if (registrations.some(hasSaidYes)) throw new Refusal('Đăng ký này đã được duyệt');
        for (const registration of registrations) decide(registration, decision);
        return registrations[0];
      },
    },
    types: {
      StoreCourseAttendee: {
        is_approved_supervisor: (registration: Registration) => Number(hasSaidYes(registration)),
        mandatory_completion_date: ({ attendee, course }: Registration) =>
          training.assignmentsOf(attendee).find(({ subject }) => subject === course.subject)
            ?.mandatory_completion_date,
      },
      ErpUser: { id: ({ db_id }: Employee) => `ErpUser-${db_id}` },
    },
  };
});
