import dayjs from 'dayjs';
import { useState } from 'react';

import { useListNews } from '@/components/lists/useListNews';
import type { HistoryBarCodeExpiredScreenStoreNearDateItemQuery as HistoryQuery } from '@/__generated__/HistoryBarCodeExpiredScreenStoreNearDateItemQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { EmptyView } from '@/components/states/EmptyView';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';
import { pageInset } from '@/config/theme/Shapes';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { MonthTabs } from '@/components/dates/MonthTabs';

import { nearDateNews } from './nearDateNews';
import { NearDateCard } from './NearDateCard';
import { monthKey, nearDateHistory } from './nearDateItems';

/** What the store has written down in a month, by day. */
export function NearExpiryHistory({ onScan }: { onScan: () => void }) {
  const store = useAppSelector((state) => state.user.store);
  const today = dayjs(useToday());
  const [month, setMonth] = useState(today.month());
  const [sku, setSku] = useState('');
  const dispatch = useAppDispatch();
  const items = usePagedQuery<HistoryQuery>(
    nearDateHistory,
    { store_id: store?.db_id, year_month: monthKey(today.month(month)), sku },
    { limit: 50, skip: !store },
  );
  useListNews(nearDateNews, items);
  if (!store) return <EmptyView text="Bạn chưa chọn cửa hàng" />;
  return (
    <>
      <SearchField value={sku} onSearch={setSku} delay={null} placeholder="Nhập sku" />
      <Title style={{ paddingHorizontal: pageInset, paddingVertical: 6 }}>
        Tháng {month + 1}, {today.year()}
      </Title>
      <MonthTabs value={month + 1} onChange={(chosen) => setMonth(chosen - 1)} />
      <PagedList
        source={items}
        headingOf={({ check_time }) => dateText(check_time, 'DD/MM/YYYY')}
        empty={
          <EmptyView
            icon="barcode-scan"
            text={
              sku
                ? 'Trong tháng này không có sản phẩm với sku đó'
                : 'Không có Barcode\nVui lòng nhấn nút bên dưới để bắt đầu quét mã'
            }
            action={<Button text="Bắt đầu quét Barcode" onPress={onScan} />}
          />
        }
        renderItem={(item) => (
          <NearDateCard
            item={item}
            onPress={() => dispatch(actions.navDetailBarCodeExpiredScreen({ item }))}
          />
        )}
      />
    </>
  );
}
