import type { TrainingRegisterScheduleScreenQuery } from '@/__generated__/TrainingRegisterScheduleScreenQuery.graphql';
import { StatusChip } from '@/components/details/StatusChip';
import { Colors } from '@/config/theme/Colors';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { RowOf } from '@/store/kit/RowOf';

import { classValues } from '../shared/classValues';
import { timeText } from '../shared/courseTexts';
import { subjectTitle } from '../shared/subjectTitle';
import { TrainingCard } from '../shared/TrainingCard';

export type ScheduledSubject = RowOf<TrainingRegisterScheduleScreenQuery, 'storeCourseSubjectUser'>;

/** A class of the learner's, which opens its registration. */
export function TrainingRegisterScheduleItem({ item }: { item: ScheduledSubject }) {
  const { subject, course, mandatory, is_completed, tracking_status, course_attendee_id } = item;
  const dispatch = useAppDispatch();
  return (
    <TrainingCard
      header={
        <>
          <StatusChip text={timeText(course)} color={Colors.pink_235_47_150} />
          {is_completed === 1 ? <StatusChip text="ĐÃ HOÀN THÀNH" color={Colors.green_25_172_0} /> : null}
          {tracking_status === 1 ? <StatusChip text="ĐÃ CHECK IN" color={Colors.blue} /> : null}
          {tracking_status === 2 ? <StatusChip text="ĐÃ CHECK OUT" color={Colors.red} /> : null}
        </>
      }
      title={subjectTitle(subject?.name, mandatory)}
      values={classValues(subject, course)}
      onPress={() =>
        dispatch(
          actions.navDetailTrainingRegisterScreen({
            db_id: course_attendee_id ?? undefined,
            course_id: course?.db_id ?? null,
            from_schedule: true,
          }),
        )
      }
    />
  );
}
