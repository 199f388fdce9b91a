import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { StoreCourse } from './attendance/todaysCourses';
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
};
