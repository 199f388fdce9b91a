import dayjs from 'dayjs';

import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import type { Position } from '../../world/stores';
import { TIME, trainingOf, type Course } from '../training/createTraining';
import { includes, type Page } from '../training/searches';

interface Search extends Page, Partial<Position> {
  id?: number | null;
  name_like?: string | null;
  date_greater_than_equal?: string | null;
  date_less_than_equal?: string | null;
  reviewed?: number | null;
}

interface Review {
  course: number;
  rate: number;
  reason: string;
  comment: string;
}

/** A class may be rated for so long after it. */
const DAYS_TO_REVIEW = 7;

/** Classes begin by Vietnam's time, wherever the server runs. */
const startOf = ({ start_time }: Course) => dayjs(`${start_time.replace(' ', 'T')}+07:00`);

/** Classes as learners attend them: those for which they are registered, and both approvals are there. */
export default defineFeature((world) => {
  const training = trainingOf(world);

  const ownRegistrations = (employee: Employee) =>
    training.registrations
      .filter(
        ({ attendee, tracking_status }) =>
          attendee === employee && ['Approved', 'Checked In', 'Completed'].includes(tracking_status),
      )
      .sort((a, b) => b.course.start_time.localeCompare(a.course.start_time));

  const registrationFor = (course: Course, employee: Employee) =>
    ownRegistrations(employee).find((registration) => registration.course === course);

  function mayReview(course: Course, employee: Employee) {
    const registration = registrationFor(course, employee);
    const lastDay = world.now().subtract(DAYS_TO_REVIEW, 'day').format(TIME);
    return registration?.tracking_status === 'Completed' && (registration.checked_out_at ?? '') >= lastDay;
  }

  return {
    query: {
      storeCourse: (search: Search, { employee }) => {
        const { id, latitude, longitude } = search;
        const places =
          id == null && latitude != null && longitude != null
            ? world.storesAt({ latitude, longitude })
            : null;
        const found = ownRegistrations(employee).filter(
          ({ course, rate, checked_in_at }) =>
            (id == null || course.db_id === id) &&
            includes(course.description, search.name_like) &&
            !startOf(course).isBefore(search.date_greater_than_equal ?? startOf(course)) &&
            !startOf(course).isAfter(search.date_less_than_equal ?? startOf(course)) &&
            (search.reviewed == null || Number(rate !== null) === search.reviewed) &&
            // Who has been there finds the class again on the way home.
            (!places || checked_in_at || places.includes(course.locationTraining)),
        );
        return pageFrom1(found, search.page, search.limit).map(({ course }) => course);
      },
    },
    mutation: {
      createStoreCourseTracking: (
        { course_id, ...position }: Position & { course_id: number },
        { employee },
      ) => {
        const course = training.courses.find(({ db_id }) => db_id === course_id);
        const registration = course && registrationFor(course, employee);
        if (!registration) throw new Refusal('Bạn chưa được duyệt tham gia lớp học này');
        if (registration.tracking_status === 'Completed') throw new Refusal('Bạn đã hoàn thành lớp học này');
        const isLeaving = registration.tracking_status === 'Checked In';
        if (!isLeaving && !course.start_time.startsWith(world.now().format('YYYY-MM-DD')))
          throw new Refusal('Lớp học này không diễn ra hôm nay');
        if (!world.storesAt(position).includes(course.locationTraining))
          throw new Refusal('Bạn đang ở ngoài khu vực lớp học');
        const now = world.now().format(TIME);
        if (isLeaving) Object.assign(registration, { tracking_status: 'Completed', checked_out_at: now });
        else Object.assign(registration, { tracking_status: 'Checked In', checked_in_at: now });
        return course;
      },
      reviewStoreCourse: ({ course: course_id, ...review }: Review, { employee }) => {
        const course = training.courses.find(({ db_id }) => db_id === course_id);
        if (!course || !mayReview(course, employee))
          throw new Refusal('Lớp học này đã hết thời gian đánh giá');
        return Object.assign(registrationFor(course, employee)!, review).course;
      },
    },
    types: {
      StoreCourse: {
        location_id: ({ locationTraining }: Course) => locationTraining.code,
        storeCourseAttendee: (course: Course, _, { employee }) => {
          const registration = registrationFor(course, employee);
          return registration?.checked_in_at ? registration : null;
        },
        apiPermissions: (course: Course, _, { employee }) =>
          mayReview(course, employee) ? ['reviewStoreCourse'] : [],
      },
    },
  };
});
