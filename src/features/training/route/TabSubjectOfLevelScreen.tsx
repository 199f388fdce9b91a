import { useState } from 'react';

import type { StoreCourseUserProgramsQuery } from '@/__generated__/StoreCourseUserProgramsQuery.graphql';
import { BarFilterButton } from '@/components/buttons/BarFilterButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { TabBar } from '@/components/tabs/TabBar';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { programmesQuery, type Programme } from '../shared/programmesQuery';
import { useClassNews } from '../shared/useClassNews';
import { countsOf } from './countsOf';
import type { LearningStatus } from './FilterSubjectScreen';
import { ListSubjectTab } from './ListSubjectTab';
import { ListWillTrainTab } from './ListWillTrainTab';

export interface SubjectsOfLevelParams {
  level: Programme;
}

/** The subjects of a programme: how far the employee is with each, and which are still to be trained. */
export function TabSubjectOfLevelScreen() {
  const { level } = useRoute<'TAB_SUBJECT_OF_LEVEL_SCREEN'>().params;
  const [tab, setTab] = useState(0);
  const [status, setStatus] = useState<LearningStatus | null>(null);
  const dispatch = useAppDispatch();
  // A registration that is made from here changes how the programme is counted.
  const programmes = useGraphQuery<StoreCourseUserProgramsQuery>(programmesQuery, {}, { knownFirst: true });
  useClassNews(programmes.reload);
  const counted = programmes.data?.storeCourseUserPrograms?.find(({ db_id }) => db_id === level.db_id);

  const filterButton = (
    <BarFilterButton
      isOn={status !== null}
      // What is still to be trained can't be narrowed.
      disabled={tab !== 0}
      style={tab !== 0 && { opacity: 0.4 }}
      onPress={() =>
        dispatch(
          actions.navChangeScreen({
            screenName: 'FILTER_COURSE_TRAINING_ROUTE_SCREEN',
            statusSelected: status,
            onFilter: setStatus,
          }),
        )
      }
    />
  );
  return (
    <BarFrame title={level.name ?? ''} rightView={filterButton}>
      <Text
        color={Colors.white}
        style={{
          paddingHorizontal: pageInset,
          paddingBottom: 10,
          textAlign: 'center',
          backgroundColor: Colors.blue,
        }}
      >
        {countsOf(counted ?? level)}
      </Text>
      <TabBar titles={['Danh sách môn học', 'Chưa đào tạo']} value={tab} onChange={setTab} />
      {tab === 0 ? (
        <ListSubjectTab group_id={level.db_id} status={status} />
      ) : (
        <ListWillTrainTab group_id={level.db_id} onRegistered={programmes.reload} />
      )}
    </BarFrame>
  );
}
