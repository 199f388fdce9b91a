import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BarButton } from '@/components/frame/BarButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedList } from '@/components/lists/usePagedList';
import { useTicks } from '@/components/lists/useTicks';
import { Text } from '@/components/Text';
import { STATUSES_ORDER_DELIVERY_MAN } from '@/config/deliveryStatus';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { forSession } from '@/data/forSession';
import { useNews } from '@/data/once/newsOf';
import { saysDone } from '@/data/once/saysDone';
import { useCallQuery } from '@/data/useCallQuery';
import { GUIDE_DELIVERY_MAN } from '@/features/help/shared/guides/GUIDE_DELIVERY_MAN';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { GetMe, GetOrders, UpdateBulkOrder } from '../deliveryApi';
import type { DeliveryOrder } from '../DeliveryOrder';
import { deliveryNews, startOrders } from '../moveOrders';
import { screenOfStep } from '../stepOf';
import { isNarrowed, wholeFilter, type DeliveryFilter } from './DeliveryFilter';
import { DeliveryOrderItem } from './DeliveryOrderItem';

const findMe = forSession(GetMe);
const { NEW } = STATUSES_ORDER_DELIVERY_MAN;

interface Search {
  order_number: string;
  /** Null while none was chosen: the service then lists orders of every kind. */
  filter: DeliveryFilter | null;
}

const queryOf = ({ order_number, filter }: Search) => ({
  order_number,
  type: filter && wholeFilter.types.filter((type) => filter.types.includes(type)).join(','),
  status: filter?.statuses.join(','),
  created_at_gte: filter?.days.from,
  created_at_lte: filter?.days.to,
  store_code: filter?.store,
});

/** What the stores' drivers carry. Drivers start several new orders at once here, or make one. */
export function DeliveryListScreen() {
  const [search, setSearch] = useState<Search>({ order_number: '', filter: null });
  const me = useCallQuery(findMe, {});
  const isDriver = me.data?.portal_roles?.includes('portal_delivery_driver') ?? false;
  const orders = usePagedList<DeliveryOrder, Search, number>({
    variables: search,
    limit: 50,
    skip: !me.data,
    loadPage: async ({ page, limit, ...asked }) => {
      const { records, total } = await GetOrders({ page, limit, ...queryOf(asked) });
      return { records, beside: total };
    },
  });
  // An order that has moved on may have left the filter, or joined it.
  useNews(deliveryNews, () => orders.renew());
  const ticks = useTicks(orders.edition);
  const canTick = ({ status, erp_status }: DeliveryOrder) => isDriver && status === NEW && !erp_status;
  const ticked = ticks.keys.flatMap((key) =>
    orders.rows.filter((order) => order.id === key && canTick(order)),
  );
  const driver = useAppSelector(({ user }) => user.name);
  const dispatch = useAppDispatch();
  const submit = useSubmit();

  function open(order: DeliveryOrder) {
    const screenName = screenOfStep(order);
    if (screenName) dispatch(actions.navChangeScreen({ screenName, id: order.uid }));
  }

  const start = () =>
    submit({
      send: () =>
        startOrders(ticked, driver, () => UpdateBulkOrder(ticked.map(({ id }) => id)).then(saysDone)),
      notice: `Đã bắt đầu giao ${ticked.length} đơn`,
      onSent: ticks.clear,
    });

  return (
    <BarFrame
      title="DS chuyển đơn hàng"
      guide={GUIDE_DELIVERY_MAN}
      rightView={
        isDriver ? (
          <BarButton
            text="Tạo đơn"
            onPress={() => dispatch(actions.navChangeScreen({ screenName: 'CREATE_NEW_DELIVERY_SCREEN' }))}
          />
        ) : null
      }
    >
      <SearchField
        value={search.order_number}
        onSearch={(order_number) => setSearch({ ...search, order_number })}
        delay={null}
        placeholder="Tìm kiếm mã Bill/TF"
        isFiltered={search.filter !== null && isNarrowed(search.filter)}
        onFilter={(order_number) =>
          dispatch(
            actions.navChangeScreen({
              screenName: 'DELIVERY_MAN_FILTER_SCREEN',
              filter: search.filter ?? wholeFilter,
              onFilter: (filter) => setSearch({ order_number, filter }),
            }),
          )
        }
      />
      {search.filter && orders.beside !== undefined ? (
        <Text face="lightItalic" color={Colors.warm_grey} style={styles.total}>
          Tổng {orders.beside} đơn
        </Text>
      ) : null}
      <PagedList
        source={me.data ? orders : listOfQuery<DeliveryOrder>(me, [])}
        emptyText={search.order_number || search.filter ? 'Không tìm thấy kết quả' : 'Không có đơn giao hàng'}
        emptyIcon="truck-outline"
        renderItem={(order) => (
          <DeliveryOrderItem
            order={order}
            onPress={() => open(order)}
            isTicked={ticks.has(order.id)}
            onTick={canTick(order) ? () => ticks.toggle(order.id) : undefined}
          />
        )}
      />
      {ticked.length > 0 ? (
        <FootBar>
          <Button text="Giao Hàng" onPress={() => void start()} />
        </FootBar>
      ) : null}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  total: { paddingHorizontal: pageInset, paddingVertical: 4 },
});
