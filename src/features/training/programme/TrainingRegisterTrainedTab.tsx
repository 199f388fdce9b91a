import { graphql } from 'relay-runtime';

import type { TrainingRegisterTrainedScreenQuery } from '@/__generated__/TrainingRegisterTrainedScreenQuery.graphql';
import { StatusChip } from '@/components/details/StatusChip';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { Colors } from '@/config/theme/Colors';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { roomText, timeText } from '../shared/courseTexts';
import { NoTraining } from '../shared/NoTraining';
import { TrainingCard } from '../shared/TrainingCard';
import { useClassNews } from '../shared/useClassNews';

const query = graphql`
  query TrainingRegisterTrainedScreenQuery($limit: Int, $page: Int, $tracking_status: String) {
    storeCourseSubjectUser(limit: $limit, page: $page, tracking_status: $tracking_status) {
      ...SubjectRow @relay(mask: false)
      course {
        ...CourseRow @relay(mask: false)
      }
    }
  }
`;

/** The subjects whose class the employee has completed. */
export function TrainingRegisterTrainedTab() {
  const dispatch = useAppDispatch();
  const subjects = usePagedQuery<TrainingRegisterTrainedScreenQuery>(query, { tracking_status: 'Completed' });
  useClassNews(subjects.renew);
  return (
    <PagedList
      source={subjects}
      empty={<NoTraining hint="Bạn chưa hoàn thành môn nào" />}
      renderItem={({ subject, course, course_attendee_id }) => (
        <TrainingCard
          header={
            <StatusChip text={timeText(course, 'DD/MM/YYYY, HH:mm', 'HH:mm')} color={Colors.green_25_172_0} />
          }
          title={subject?.name}
          values={[
            ['Cấp độ', subject?.subjectLevel?.name],
            ['Lớp học', course?.description],
            ['Phòng học', roomText(course)],
            ['Giảng viên', course?.storeCourseTrainers?.[0]?.user?.name],
          ]}
          onPress={() =>
            dispatch(actions.navDetailTrainingRegisterScreen({ db_id: course_attendee_id ?? undefined }))
          }
        />
      )}
    />
  );
}
