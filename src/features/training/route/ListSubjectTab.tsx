import { StyleSheet, View } from 'react-native';

import type { StoreCourseSubjectUserQuery } from '@/__generated__/StoreCourseSubjectUserQuery.graphql';
import { Card } from '@/components/Card';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { learningStatusOf } from '@/config/trainingStatus';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { subjectsQuery } from '../programme/subjectsQuery';
import { NoTraining } from '../shared/NoTraining';
import { useClassNews } from '../shared/useClassNews';
import type { LearningStatus } from './FilterSubjectScreen';
import { StatusBadge } from './StatusBadge';

interface Props {
  group_id: number | null | undefined;
  /** The one status that is asked for; none stands for all. */
  status: LearningStatus | null;
}

/** All subjects of a programme, each with its result behind it. */
export function ListSubjectTab({ group_id, status }: Props) {
  const dispatch = useAppDispatch();
  const subjects = usePagedQuery<StoreCourseSubjectUserQuery>(
    subjectsQuery,
    { group_id, status: status ? [status.value] : [] },
    { limit: 10 },
  );
  useClassNews(subjects.renew);
  return (
    <PagedList
      source={subjects}
      empty={<NoTraining text="Không có môn học" />}
      renderItem={(item) => (
        <Card
          style={styles.row}
          onPress={() => dispatch(actions.navChangeScreen({ screenName: 'DETAIL_LESSON_SCREEN', item }))}
        >
          <View style={styles.texts}>
            <Text face="medium" size={FontSizes.medium} color={Colors.dark}>
              {item.subject?.name || 'Chưa có tên'}
            </Text>
            <Text color={Colors.warm_grey}>{learningStatusOf(item.status).label}</Text>
          </View>
          <StatusBadge status={item.status} />
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
