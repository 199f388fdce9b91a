import dayjs from 'dayjs';
import { useState } from 'react';

import { BarFrame } from '@/components/frame/BarFrame';
import { TabView } from '@/components/tabs/TabView';
import { GetListCommission } from '@/data/calls/earnings';
import { useCallQuery } from '@/data/useCallQuery';
import { useAppSelector } from '@/store/hooks';

import { BonusTab } from './BonusTab';
import { RevenueTab } from './RevenueTab';

/** The employee's bonuses and revenue of three months, which stay the same three while the screen is open. */
export function StaffCommissionScreen() {
  const staffId = useAppSelector((state) => state.user.employee_id) ?? '';
  const [today] = useState(() => dayjs());
  const summary = useCallQuery(async () => (await GetListCommission({})) ?? {}, { staffId });
  const shared = { staffId, today, summary };
  return (
    <BarFrame title="Thống kê 3 tháng gần đây">
      <TabView
        tabs={[
          { title: 'Theo sao và thanh lý', content: <BonusTab {...shared} /> },
          { title: 'Doanh thu', content: <RevenueTab {...shared} /> },
        ]}
      />
    </BarFrame>
  );
}
