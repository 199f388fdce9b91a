import { graphql } from 'relay-runtime';

import type { CheckInCourseGraphqlListAllCourseQuery } from '@/__generated__/CheckInCourseGraphqlListAllCourseQuery.graphql';
import type { ReviewStoreCourseMutation } from '@/__generated__/ReviewStoreCourseMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { findListed } from '@/data/once/findListed';
import { isSame } from '@/data/once/isSame';
import type { Place } from '@/data/once/newestFirst';
import type { News } from '@/data/once/newsOf';

import type { StoreCourse } from '../attendance/todaysCourses';
import { allCoursesQuery } from './allCoursesQuery';

const mutation = graphql`
  mutation ReviewStoreCourseMutation($course: Int!, $rate: Int!, $reason: String!, $comment: String!) {
    reviewStoreCourse(course: $course, rate: $rate, reason: $reason, comment: $comment) {
      db_id
      description
      start_time
      db_status
      training_hour
      erp_id
      room_id
      storeCourseAttendee {
        rate
        reason
        comment
      }
    }
  }
`;

type CourseReview = Omit<ReviewStoreCourseMutation['variables'], 'course'>;

/** A class as the service has it now: wherever the phone stands, it is among all of the learner's. */
async function findCourse(db_id: StoreCourse['db_id']) {
  const loadPage = async (place: Place) =>
    (await runOperation<CheckInCourseGraphqlListAllCourseQuery>(allCoursesQuery, place)).storeCourse ?? [];
  const [found] = await findListed<StoreCourse>(loadPage, (course) => course.db_id!, [db_id!]);
  return found;
}

/** Sends what the learner thinks of a class, in place of the review that they have before them. */
export const reviewCourse = (
  seen: StoreCourse,
  review: CourseReview,
  news: Pick<News<StoreCourse>, 'tell'>,
) =>
  changeOnce<StoreCourse, StoreCourse>({
    name: `review of course ${seen.db_id}`,
    content: review,
    look: () => findCourse(seen.db_id),
    seen,
    watch: ({ storeCourseAttendee: own }) => ({
      rate: own?.rate,
      reason: own?.reason,
      comment: own?.comment,
    }),
    isDone: ({ storeCourseAttendee }) => isSame(storeCourseAttendee, review),
    send: async (before) => {
      const answer = await runOperation<ReviewStoreCourseMutation>(mutation, {
        course: seen.db_id!,
        ...review,
      });
      const { storeCourseAttendee: own } = before;
      return answer.reviewStoreCourse && { ...before, storeCourseAttendee: own && { ...own, ...review } };
    },
    movedOn: 'Đánh giá của bạn vừa được cập nhật ở nơi khác. Vui lòng xem lại trước khi gửi.',
    news,
  });
