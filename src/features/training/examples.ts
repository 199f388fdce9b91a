import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { StoreCourse } from './attendance/todaysCourses';
import type { SubjectUser } from './programme/subjectsQuery';
import type { TrainingRoutes } from './routes';

export const usedBy = 'pharmacist';

const item: StoreCourse = {
  db_id: 1,
  description: 'Phòng cháy chữa cháy - Lớp 1',
  location_id: 'HCM001',
  room_id: 'P1',
  start_time: '2025-01-15 08:00:00',
  end_time: '2025-01-15 11:00:00',
  note: '',
  type: 1,
  min_attendee: 5,
  max_attendee: 30,
  storeCourseAttendee: {
    id: 'StoreCourseAttendee-1',
    rate: null,
    status: 'Completed',
    checked_in_at: '2025-01-15 07:55:00',
    checked_out_at: '2025-01-15 11:02:00',
    tracking_status: 'Completed',
    reason: null,
    comment: null,
  },
  storeCourseTrainers: [{ name: 'ThS. Đặng Thu Thủy', user: null }],
  apiPermissions: ['reviewStoreCourse'],
};

const subject: SubjectUser = {
  db_id: 110,
  mandatory: 1,
  mandatory_completion_date: '2027-02-21',
  courses_count: 3,
  course_attendee_id: 1,
  status: 1,
  subject: {
    db_id: 10,
    name: 'Giao tiếp tại quầy',
    group_id: 3,
    subjectLevel: { db_id: 3, name: 'Chăm sóc khách hàng' },
  },
  course: null,
  course_attendee: null,
};

export const trainingExamples: RouteExamples<TrainingRoutes> = {
  DetailCourseScreen: { item, returnFromDetail: () => {} },
  ListAllCourseScreen: { returnFromAllCourse: () => {} },
  FilterCourseScreen: {
    filterReview: null,
    timeStart: null,
    timeEnd: null,
    returnDataFromFilter: () => {},
  },
  RatingCourseScreen: { item },
  ClassTrainingOpenScreen: { item: subject },
  DetailConfirmTrainingScreen: {
    item: {
      id: 'StoreCourseV2-3',
      db_id: 3,
      description: 'Giao tiếp tại quầy - Lớp 3',
      start_time: '2027-01-14 08:30:00',
      end_time: '2027-01-14 11:30:00',
      max_attendee: 30,
      attendees_count: 12,
      room_id: 'P1',
      room_name: 'Phòng 1',
      location_id: 'HCM001',
      note: 'Mang theo thẻ nhân viên và sổ tay ghi chép.',
      storeCourseTrainers: [],
    },
    course: subject,
  },
  DetailTrainingRegisterScreen: { db_id: 1 },
  TAB_SUBJECT_OF_LEVEL_SCREEN: {
    level: {
      id: 'StoreCourseGroup-2',
      db_id: 2,
      code: 'DS',
      name: 'Dược sĩ tư vấn',
      total_subjects: 6,
      total_completed_subjects: 1,
      count_subjects_status: [
        { status: 0, total: 1 },
        { status: 1, total: 4 },
        { status: 2, total: 1 },
      ],
    },
  },
  FILTER_COURSE_TRAINING_ROUTE_SCREEN: { onFilter: () => {} },
  DETAIL_LESSON_SCREEN: { item: subject },
};
