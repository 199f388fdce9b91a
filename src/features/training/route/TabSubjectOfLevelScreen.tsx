import { useState } from 'react';

import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { TabBar } from '@/components/tabs/TabBar';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { Programme } from '../shared/programmesQuery';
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

  const filterButton = (
    <IconButton
      materialIcon={status ? 'filter' : 'filter-outline'}
      size={24}
      color={Colors.white}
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
        style={{ paddingBottom: 10, textAlign: 'center', backgroundColor: Colors.blue }}
      >
        {countsOf(level)}
      </Text>
      <TabBar titles={['Danh sách môn học', 'Chưa đào tạo']} value={tab} onChange={setTab} />
      {tab === 0 ? (
        <ListSubjectTab group_id={level.db_id} status={status} />
      ) : (
        <ListWillTrainTab group_id={level.db_id} />
      )}
    </BarFrame>
  );
}
