import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { TabBar } from '@/components/tabs/TabBar';
import { Colors } from '@/config/theme/Colors';
import { GUIDE_SIGN_UP_COURSE } from '@/features/help/shared/guides/GUIDE_SIGN_UP_COURSE';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { TrainingRegisterNotTrainedTabs } from './TrainingRegisterNotTrainedTabs';
import { TrainingRegisterTrainedTab } from './TrainingRegisterTrainedTab';

/** What the employee has to learn, what they have registered for, and what they have completed. */
export function TabTrainingRegisterScreen() {
  const [tab, setTab] = useState(0);
  const dispatch = useAppDispatch();
  return (
    <BarFrame title="Chương trình đào tạo" guide={GUIDE_SIGN_UP_COURSE}>
      <TabBar titles={['Chưa đào tạo', 'Đã hoàn thành']} value={tab} onChange={setTab} />
      {tab === 0 ? <TrainingRegisterNotTrainedTabs /> : <TrainingRegisterTrainedTab />}
      <FootBar>
        <Button text="Xem lịch học" onPress={() => dispatch(actions.navTrainingRegisterScheduleScreen())} />
        <Button
          text="Xem Calendar"
          color={Colors.green_25_172_0}
          onPress={() => dispatch(actions.navTrainingRegisterScheduleNewScreen())}
        />
      </FootBar>
    </BarFrame>
  );
}
