import type { StoreCourseSubjectUserQuery } from '@/__generated__/StoreCourseSubjectUserQuery.graphql';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';

import { SubjectNotTrainedItem } from '../programme/SubjectNotTrainedItem';
import { subjectsQuery } from '../programme/subjectsQuery';
import { NoTraining } from '../shared/NoTraining';
import { useClassNews } from '../shared/useClassNews';

interface Props {
  group_id: number | null | undefined;
  /** Called after a registration for one of the classes. */
  onRegistered: () => void;
}

/** The subjects of a programme that are still to be trained: without a status, the service gives just those. */
export function ListWillTrainTab({ group_id, onRegistered }: Props) {
  const subjects = usePagedQuery<StoreCourseSubjectUserQuery>(subjectsQuery, { group_id }, { limit: 10 });
  useClassNews(subjects.renew);
  function refresh() {
    subjects.refresh();
    onRegistered();
  }
  return (
    <PagedList
      source={subjects}
      empty={<NoTraining text="Không còn môn nào cần học" />}
      renderItem={(item) => <SubjectNotTrainedItem item={item} onRefresh={refresh} />}
    />
  );
}
