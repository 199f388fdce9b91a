import { graphql } from 'relay-runtime';

import type { CheckInCourseGraphqlCheckInMutation } from '@/__generated__/CheckInCourseGraphqlCheckInMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { getLocation, type Coordinates } from '@/data/location/getLocation';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { attendanceAction, isCompleted } from './attendanceAction';
import { getListTodayCourse, type StoreCourse } from './todaysCourses';

/** The service takes it for a check-in or a check-out by itself: sent twice, it would end what it has just begun. */
const mutation = graphql`
  mutation CheckInCourseGraphqlCheckInMutation($latitude: Float!, $longitude: Float!, $course_id: Int!) {
    createStoreCourseTracking(latitude: $latitude, longitude: $longitude, course_id: $course_id) {
      ...AttendanceSelection @relay(mask: false)
    }
  }
`;

/** Asks the service how it has a class now. */
export type FindCourse = (course: StoreCourse, place: Coordinates) => Promise<StoreCourse | null | undefined>;

const findToday: FindCourse = async ({ db_id }, place) => {
  const { courses, current } = await getListTodayCourse(place);
  return [current, ...courses].find((course) => course?.db_id === db_id);
};

interface RecordedAttendance {
  /** The class as the service has it now. */
  course: StoreCourse;
  /** Another phone was faster, perhaps: the class is not as the screen has promised, which then says how it stands. */
  isUnexpected: boolean;
}

/**
 * Checks the learner in to a class where the phone stands, or out of it: whichever the screen that shows this class
 * offers. It rejects only when that is not recorded, or when nobody can tell.
 */
export async function recordAttendance(
  course: StoreCourse,
  find: FindCourse = findToday,
): Promise<RecordedAttendance> {
  const action = attendanceAction(course);
  const place = await getLocation();
  const findChanged = async () => {
    const now = await find(course, place);
    // Who has left the classroom may find the class no longer, unless they are still checked in to it.
    if (!now && action === 'checkOut')
      throw new ServiceError('Hiện bạn không ở trong lớp học này. Vui lòng tải lại danh sách lớp.');
    return now && attendanceAction(now) !== action ? now : null;
  };

  const changed = await findChanged();
  if (changed) return { course: changed, isUnexpected: true };
  const recorded = await sendOnce<StoreCourse>({
    name: `${action} of course ${course.db_id}`,
    send: async () => {
      const { createStoreCourseTracking: answer } = await runOperation<CheckInCourseGraphqlCheckInMutation>(
        mutation,
        { ...place, course_id: course.db_id! },
      );
      if (answer?.db_id == null) throw new ServiceError('Xử lý không thành công, vui lòng thử lại');
      return answer;
    },
    findDone: findChanged,
    unclear: 'Mất kết nối nên chưa rõ đã điểm danh hay chưa. Vui lòng kiểm tra mạng rồi thử lại.',
  });
  const isDone = action === 'checkIn' ? attendanceAction(recorded) === 'checkOut' : isCompleted(recorded);
  return { course: recorded, isUnexpected: !isDone };
}
