import { Colors } from '@/config/theme/Colors';

import type { StoreCourse } from './todaysCourses';

const buttons = {
  checkIn: { text: 'CHECK IN', color: Colors.blue },
  checkOut: { text: 'CHECK OUT', color: Colors.red },
  review: { text: 'ĐÁNH GIÁ', color: Colors.green },
  readReview: { text: 'XEM ĐÁNH GIÁ', color: Colors.orange },
};

type Attended = Pick<StoreCourse, 'storeCourseAttendee' | 'apiPermissions'>;

export const isCompleted = ({ storeCourseAttendee }: Pick<Attended, 'storeCourseAttendee'>) =>
  storeCourseAttendee?.tracking_status === 'Completed';

/** The service names this right first, or not at all. */
export const canReview = ({ apiPermissions }: Pick<Attended, 'apiPermissions'>) =>
  apiPermissions?.[0] === 'reviewStoreCourse';

/** What the learner does next about a class. */
export function attendanceAction(course: Attended): keyof typeof buttons {
  if (!course.storeCourseAttendee) return 'checkIn';
  if (!isCompleted(course)) return 'checkOut';
  return canReview(course) ? 'review' : 'readReview';
}

export const getTextBtn = (course: Attended) => buttons[attendanceAction(course)].text;
export const getColorBtn = (course: Attended) => buttons[attendanceAction(course)].color;
