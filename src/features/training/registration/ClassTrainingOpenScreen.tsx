import dayjs from 'dayjs';
import { graphql } from 'relay-runtime';

import type { ClassTrainingOpenScreenQuery } from '@/__generated__/ClassTrainingOpenScreenQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { runOperation } from '@/data/graphql/runOperation';
import { ServiceError } from '@/data/ServiceError';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { SubjectToTrain } from '../programme/subjectsQuery';
import { NoTraining } from '../shared/NoTraining';
import { ClassOpenItem } from './ClassOpenItem';
import type { OpenCourse } from './OpenCourse';

const query = graphql`
  query ClassTrainingOpenScreenQuery($limit: Int, $page: Int, $subject_id: Int!, $start_time_from: String) {
    storeCourses(limit: $limit, page: $page, start_time_from: $start_time_from, subject_id: $subject_id) {
      id
      db_id
      description
      start_time
      end_time
      max_attendee
      attendees_count
      room_id
      room_name
      location_id
      note
      storeCourseTrainers {
        id
        db_id
        name
        user {
          id
          db_id
          name
        }
      }
    }
  }
`;

export interface ClassTrainingOpenParams {
  /** The subject whose classes are shown. */
  item: SubjectToTrain;
  /** Called after a registration, and after one that was refused. */
  onRefresh?: () => void;
}

/** The classes of a subject that are still to come, to register for one of them. */
export function ClassTrainingOpenScreen() {
  const { item, onRefresh } = useRoute<'ClassTrainingOpenScreen'>().params;
  const dispatch = useAppDispatch();
  const courses = usePagedList<OpenCourse, { subject_id?: number | null }>({
    variables: { subject_id: item?.subject?.db_id },
    loadPage: async ({ subject_id, ...page }) => {
      if (subject_id == null) throw new ServiceError('Item missing');
      const start_time_from = dayjs().format('YYYY-MM-DD HH:mm:ss');
      const answer = await runOperation<ClassTrainingOpenScreenQuery>(query, {
        ...page,
        subject_id,
        start_time_from,
      });
      return answer.storeCourses;
    },
  });

  /** Who was refused, as where a class is full by now, sees what is still open. */
  function renew() {
    courses.refresh();
    onRefresh?.();
  }

  return (
    <BarFrame title="Danh sách lớp đang mở">
      <PagedList
        source={courses}
        empty={<NoTraining text="Không có lớp đang mở" />}
        renderItem={(course) => (
          <ClassOpenItem
            item={course}
            onPress={() =>
              dispatch(
                actions.navDetailConfirmTraningScreen({ item: course, course: item, onRefresh: renew }),
              )
            }
          />
        )}
      />
      <FootBar>
        <Button text="Xem lịch học" onPress={() => dispatch(actions.navTrainingRegisterScheduleScreen())} />
      </FootBar>
    </BarFrame>
  );
}
