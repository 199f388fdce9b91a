import { StyleSheet } from 'react-native';

import type { StoreCourseUserProgramsQuery } from '@/__generated__/StoreCourseUserProgramsQuery.graphql';
import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { Icon } from '@/components/icons/Icon';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { useListSearch } from '@/components/lists/useListSearch';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { GUIDE_TRAINING_ROUTE } from '@/features/help/shared/guides/GUIDE_TRAINING_ROUTE';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { NoTraining } from '../shared/NoTraining';
import { programmesQuery } from '../shared/programmesQuery';
import { useClassNews } from '../shared/useClassNews';

/** The programmes that the employee has to learn, and how far they are with each. */
export function ListLevelTraningScreen() {
  const dispatch = useAppDispatch();
  const search = useListSearch();
  const programmes = useGraphQuery<StoreCourseUserProgramsQuery>(programmesQuery, {}, { force: true });
  useClassNews(programmes.reload);
  const levels = programmes.data?.storeCourseUserPrograms;
  const source = listOfQuery(
    programmes,
    levels?.filter(({ name }) => name?.includes(search.text)),
  );

  function refresh() {
    search.drop();
    source.refresh();
  }

  return (
    <BarFrame title="Lộ trình đào tạo" guide={GUIDE_TRAINING_ROUTE}>
      <SearchField key={search.times} {...search.field} delay={300} placeholder="Nhập tên chương trình" />
      <PagedList
        source={{ ...source, refresh }}
        empty={<NoTraining text={levels?.length ? 'Không tìm thấy chương trình' : 'Chưa có chương trình'} />}
        renderItem={(level) => (
          <Card
            style={styles.programme}
            onPress={() =>
              dispatch(actions.navChangeScreen({ screenName: 'TAB_SUBJECT_OF_LEVEL_SCREEN', level }))
            }
          >
            <Icon materialIcon="medal" size={40} color={Colors.primaryKeyColor} />
            <Title style={styles.centred}>{level.name}</Title>
            <Text color={Colors.warm_grey}>
              {level.total_completed_subjects}/ {level.total_subjects}
            </Text>
          </Card>
        )}
      />
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  programme: { alignItems: 'center' },
  centred: { textAlign: 'center' },
});
