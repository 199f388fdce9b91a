import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';

import { useRoute } from '@/navigation/useRoute';
import { MonthField } from '@/components/dates/MonthField';
import { BarFrame } from '@/components/frame/BarFrame';
import { pageInset } from '@/config/theme/Shapes';

import { ShiftHistory } from './ShiftHistory';
import { VisitHistory } from './VisitHistory';

export interface WorkingHistoryParams {
  /** "QLKV" shows an area manager's visits to the stores. */
  type?: string;
}

export function WorkingHistoryScreen() {
  const { type } = useRoute<'WorkingHistoryScreen'>().params;
  const [month, setMonth] = useState(() => dayjs());
  return (
    <BarFrame title="Lịch sử làm việc 1">
      {type === 'QLKV' ? <VisitHistory month={month} /> : <ShiftHistory month={month} />}
      <View style={{ paddingTop: 12, paddingHorizontal: pageInset }}>
        <MonthField value={month} onChange={setMonth} />
      </View>
    </BarFrame>
  );
}
