import { graphql } from 'relay-runtime';

import type { CourseToReviewQuery } from '@/__generated__/CourseToReviewQuery.graphql';
import type { ReviewStoreCourseMutation } from '@/__generated__/ReviewStoreCourseMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { isSame } from '@/data/once/isSame';
import type { News } from '@/data/once/newsOf';

import type { StoreCourse } from '../attendance/todaysCourses';

const query = graphql`
  query CourseToReviewQuery($id: Int) {
    storeCourse(id: $id) {
      ...AttendanceSelection @relay(mask: false)
    }
  }
`;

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

/** Sends what the learner thinks of a class, in place of the review that they have before them. */
export const reviewCourse = (
  seen: StoreCourse,
  review: CourseReview,
  news: Pick<News<StoreCourse>, 'tell'>,
) =>
  changeOnce<StoreCourse, StoreCourse>({
    name: `review of course ${seen.db_id}`,
    content: review,
    look: async () => {
      const { storeCourse } = await runOperation<CourseToReviewQuery>(query, { id: seen.db_id });
      return storeCourse?.find((course) => course?.db_id === seen.db_id);
    },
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
