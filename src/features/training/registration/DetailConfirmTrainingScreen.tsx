import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { SubjectToTrain } from '../programme/subjectsQuery';
import { RegistrationCards } from '../shared/RegistrationCards';
import type { OpenCourse } from './OpenCourse';
import { registerForCourse } from './registerForCourse';

export interface DetailConfirmTrainingParams {
  /** The chosen class. */
  item: OpenCourse;
  /** Its subject, as the employee has to learn it. */
  course: SubjectToTrain;
  onRefresh?: () => void;
}

/** Shows what the employee is about to register for, and sends it. */
export function DetailConfirmTrainingScreen() {
  const { item, course, onRefresh } = useRoute<'DetailConfirmTrainingScreen'>().params;
  const user = useAppSelector((state) => state.user);
  const dispatch = useAppDispatch();
  const submit = useSubmit();

  const register = () =>
    void submit({
      send: () => registerForCourse(item.db_id!, course.subject),
      notice: 'Thao tác thành công',
      onSent: () => {
        onRefresh?.();
        dispatch(actions.navTaskWithoutGoBack());
      },
      onFailed: onRefresh,
    });

  return (
    <BarFrame title="Xác nhận đăng ký đào tạo">
      <ScrollBody>
        <RegistrationCards
          person={user}
          subject={course.subject}
          mandatory={course.mandatory}
          course={item}
          learners={[item.attendees_count, item.max_attendee]}
        />
      </ScrollBody>
      <FootBar>
        <Button text="Xác nhận" onPress={register} />
      </FootBar>
    </BarFrame>
  );
}
