import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { useTellClass } from '../shared/useClassNews';
import { attendanceAction, isCompleted } from './attendanceAction';
import { recordAttendance, type FindCourse } from './recordAttendance';
import type { StoreCourse } from './todaysCourses';

interface Options {
  /** Takes over a class after a check-in, a check-out or a review. */
  onChanged: (course: StoreCourse) => void;
  /** Does what follows on a review, once its screen has closed. */
  onReviewed?: () => void;
  /** Asks how a class stands; today's list knows it, where the screen has nothing better. */
  find?: FindCourse;
  /** Invites to a review after every check-out, even if there is only an earlier one to read. */
  alwaysInvites?: boolean;
}

/** Lets a screen do what `attendanceAction` says of a class: ask, check in or out, and go on to the review. */
export function useAttendance({ onChanged, onReviewed, find, alwaysInvites = false }: Options) {
  const { ask } = useOverlay();
  const submit = useSubmit();
  const dispatch = useAppDispatch();
  const tellClass = useTellClass();

  const openReview = (course: StoreCourse) =>
    dispatch(
      actions.navRatingCourseScreen({
        item: course,
        returnFromRating: (reviewed) => {
          onChanged(reviewed);
          onReviewed?.();
        },
      }),
    );

  const news = {
    tell: (now?: StoreCourse) => {
      tellClass(now);
      if (now) onChanged(now);
    },
  };
  const record = (course: StoreCourse) =>
    void submit({
      send: () => recordAttendance({ course, find, news }),
      onSent: (now) => {
        if (isCompleted(now) && (alwaysInvites || attendanceAction(now) === 'review'))
          ask({
            title: 'Chúc mừng bạn đã hoàn thành lớp học',
            message: 'Đánh giá của bạn giúp Talvenoria nâng cao chất lượng đào tạo',
            yes: 'Đánh giá ngay',
            no: 'Hủy',
            onYes: () => openReview(now),
          });
      },
      failure: { fallback: 'Xử lý không thành công, vui lòng thử lại' },
    });

  return {
    openReview,
    /** What the button of a class does. */
    act: (course: StoreCourse) => {
      if (isCompleted(course)) return openReview(course);
      const event = attendanceAction(course) === 'checkIn' ? 'check in' : 'check out';
      ask({
        title: 'Xác nhận',
        message: `Bạn có chắc chắn muốn ${event} lớp học này?`,
        no: 'Hủy',
        onYes: () => record(course),
      });
    },
  };
}
