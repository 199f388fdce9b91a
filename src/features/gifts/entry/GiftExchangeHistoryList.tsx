import { Card } from '@/components/Card';
import { Icon } from '@/components/icons/Icon';
import type { ListSource } from '@/components/lists/ListSource';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import type { useListSearch } from '@/components/lists/useListSearch';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { StampExchange } from '../exchangesQuery';
import { GiftCustomerInfo } from '../GiftCustomerInfo';

interface Props {
  exchanges: ListSource<StampExchange>;
  search: ReturnType<typeof useListSearch>;
}

/** The gifts handed out, day by day. */
export function GiftExchangeHistoryList({ exchanges, search }: Props) {
  const dispatch = useAppDispatch();

  function showAll() {
    search.drop();
    exchanges.refresh();
  }

  return (
    <>
      <SearchField key={search.times} placeholder="Nhập số điện thoại" {...search.field} />
      <PagedList
        source={{ ...exchanges, refresh: showAll }}
        emptyIcon="gift-outline"
        emptyText={search.text ? 'Số điện thoại này chưa đổi quà' : 'Chưa có khách hàng đổi quà'}
        headingOf={({ created_at }) => dateText(created_at, 'DD/MM/YYYY')}
        renderItem={(item) => (
          <Card onPress={() => dispatch(actions.navGiftHistoryDetailScreen({ item }))}>
            {item.user ? (
              <GiftCustomerInfo user={item.user}>
                <Icon materialIcon="chevron-right" size={24} color={Colors.warm_grey} />
              </GiftCustomerInfo>
            ) : null}
          </Card>
        )}
      />
    </>
  );
}
