import { graphql } from 'relay-runtime';

import type { TrainingRegisterNotTrainedScreenQuery } from '@/__generated__/TrainingRegisterNotTrainedScreenQuery.graphql';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { useToday } from '@/platform/useToday';

import { NoTraining } from '../shared/NoTraining';
import { useClassNews } from '../shared/useClassNews';
import { SubjectNotTrainedItem } from './SubjectNotTrainedItem';

const query = graphql`
  query TrainingRegisterNotTrainedScreenQuery($limit: Int, $page: Int, $mandatory_completion_date: String) {
    storeCourseSubjectUser(
      limit: $limit
      page: $page
      mandatory_completion_date: $mandatory_completion_date
    ) {
      ...SubjectRow @relay(mask: false)
    }
  }
`;

export function SubjectsToTrainTab() {
  const subjects = usePagedQuery<TrainingRegisterNotTrainedScreenQuery>(query, {
    mandatory_completion_date: useToday(),
  });
  useClassNews(subjects.renew);
  return (
    <PagedList
      source={subjects}
      empty={<NoTraining hint="Bạn không còn môn nào cần đăng ký" />}
      renderItem={(item) => <SubjectNotTrainedItem item={item} onRefresh={subjects.refresh} />}
    />
  );
}
