import { graphql } from 'relay-runtime';

import type { CheckInCourseGraphqlCheckInMutation } from '@/__generated__/CheckInCourseGraphqlCheckInMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { getLocation, type Coordinates } from '@/data/location/getLocation';
import { changeOnce } from '@/data/once/changeOnce';
import { MovedOnError } from '@/data/once/MovedOnError';
import type { News } from '@/data/once/newsOf';
import { ServiceError } from '@/data/ServiceError';

import { attendanceAction, isCompleted } from './attendanceAction';
import { clockTime } from './clockTime';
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

function howItStands({ storeCourseAttendee, ...course }: StoreCourse) {
  if (!storeCourseAttendee) return 'Bạn chưa check in lớp học này.';
  return isCompleted({ storeCourseAttendee, ...course })
    ? `Bạn đã check out lớp học này lúc ${clockTime(storeCourseAttendee.checked_out_at)}.`
    : `Bạn đã check in lớp học này lúc ${clockTime(storeCourseAttendee.checked_in_at)}.`;
}

interface Attendance {
  /** The class as it is shown, which says whether this is a check-in or a check-out. */
  course: StoreCourse;
  find?: FindCourse;
  news: Pick<News<StoreCourse>, 'tell'>;
}

/** Checks the learner in to a class where the phone stands, or out of it, and gives the class as it is then. */
export async function recordAttendance({ course, find = findToday, news }: Attendance) {
  const action = attendanceAction(course);
  const place = await getLocation();
  const isDone = (now: StoreCourse) =>
    action === 'checkIn' ? attendanceAction(now) === 'checkOut' : isCompleted(now);

  return changeOnce<StoreCourse, StoreCourse>({
    name: `${action} of course ${course.db_id}`,
    content: null,
    look: async () => {
      const now = await find(course, place);
      // Who has left the classroom may find the class no longer, unless they are still checked in to it.
      if (!now && action === 'checkOut')
        throw new ServiceError('Hiện bạn không ở trong lớp học này. Vui lòng tải lại danh sách lớp.');
      // Whoever stands elsewhere is told so by the service.
      return now ?? course;
    },
    seen: course,
    watch: attendanceAction,
    isDone,
    send: async () => {
      const { createStoreCourseTracking: answer } = await runOperation<CheckInCourseGraphqlCheckInMutation>(
        mutation,
        { ...place, course_id: course.db_id! },
      );
      // Another phone was a moment faster, so that this has become the opposite.
      if (answer && !isDone(answer)) throw new MovedOnError(answer, howItStands(answer));
      return answer;
    },
    movedOn: howItStands,
    news,
    unclear: 'Mất kết nối nên chưa rõ đã điểm danh hay chưa. Vui lòng kiểm tra mạng rồi thử lại.',
  });
}
