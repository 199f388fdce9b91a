import { useState } from 'react';

import { BarFilterButton } from '@/components/buttons/BarFilterButton';
import type { Days } from '@/components/filters/DateRange';
import { BarFrame } from '@/components/frame/BarFrame';
import { EmptyView } from '@/components/states/EmptyView';
import { TabBar } from '@/components/tabs/TabBar';
import { GUIDE_PROMOTION_CHECK } from '@/features/help/shared/guides/GUIDE_PROMOTION_CHECK';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { PosmListScreen } from './PosmListScreen';
import type { CheckListStatus } from './PosmFilterScreen';

const tabs = [
  { type: 'POSM', title: 'POSM' },
  { type: 'Promotion', title: 'Khuyến mãi' },
  { type: 'Gift', title: 'Quà tặng' },
] as const;

/** What the employee's store is to receive and put up: advertising material, goods for promotions, and gifts. */
export function PosmTrackingTabScreen() {
  const storeId = useAppSelector((state) => state.user.store?.db_id);
  const [tab, setTab] = useState(0);
  /** A tap on the open tab loads it anew. */
  const [taps, setTaps] = useState(0);
  const [status, setStatus] = useState<CheckListStatus | null>(null);
  const [days, setDays] = useState<Days>({ from: null, to: null });
  const dispatch = useAppDispatch();

  const filter = () =>
    dispatch(
      actions.navChangeScreen({
        screenName: 'POSM_FILTER_SCREEN',
        status,
        days,
        onFilter: (nextStatus, nextDays) => {
          setStatus(nextStatus);
          setDays(nextDays);
        },
      }),
    );

  return (
    <BarFrame
      title="Danh sách"
      guide={GUIDE_PROMOTION_CHECK}
      rightView={<BarFilterButton isOn={Boolean(status || days.from || days.to)} onPress={filter} />}
    >
      <TabBar
        titles={tabs.map(({ title }) => title)}
        value={tab}
        onChange={(position) => {
          setTab(position);
          setTaps(taps + 1);
        }}
      />
      {storeId === undefined ? (
        <EmptyView text="Vui lòng cập nhật cửa hàng" />
      ) : (
        <PosmListScreen
          key={taps}
          store_id={storeId}
          type={tabs[tab]!.type}
          status={status?.label ?? null}
          days={days}
        />
      )}
    </BarFrame>
  );
}
