import dayjs from 'dayjs';
import { useState } from 'react';

import { useListNews } from '@/components/lists/useListNews';
import type { HistoryBarCodeExpiredScreenStoreNearDateItemQuery as HistoryQuery } from '@/__generated__/HistoryBarCodeExpiredScreenStoreNearDateItemQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { MonthField } from '@/components/dates/MonthField';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { EmptyView } from '@/components/states/EmptyView';
import { dateText } from '@/components/utils/dateText';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { nearDateNews } from './nearDateNews';
import { NearDateCard } from './NearDateCard';
import { monthKey, nearDateHistory } from './nearDateItems';

/** What the store has written down in a month, by day. */
export function NearExpiryHistory({ onScan }: { onScan: () => void }) {
  const store = useAppSelector((state) => state.user.store);
  const [month, setMonth] = useState(() => dayjs());
  const [sku, setSku] = useState('');
  const dispatch = useAppDispatch();
  const items = usePagedQuery<HistoryQuery>(
    nearDateHistory,
    { store_id: store?.db_id, year_month: monthKey(month), sku },
    { limit: 50, skip: !store },
  );
  useListNews(nearDateNews, items);
  if (!store) return <EmptyView text="Bạn chưa chọn cửa hàng" />;
  return (
    <>
      <SearchField value={sku} onSearch={setSku} delay={null} placeholder="Nhập sku" />
      <MonthField value={month} onChange={setMonth} maxMonth={dayjs()} />
      <PagedList
        source={items}
        headingOf={({ check_time }) => dateText(check_time, 'DD/MM/YYYY')}
        empty={
          <EmptyView
            icon="barcode-scan"
            text={'Không có Barcode\nVui lòng nhấn nút bên dưới để bắt đầu quét mã'}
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
