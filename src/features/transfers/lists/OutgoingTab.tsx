import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Icon } from '@/components/icons/Icon';
import { CheckBox } from '@/components/inputs/CheckBox';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { useTicks } from '@/components/lists/useTicks';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { transferNews } from '../photos/attachPhotos';
import { hasPhotos, type TransferOrder } from '../TransferOrder';
import { TransferOrderRow } from './TransferOrderRow';
import type { TransferTab } from './TransferTab';

interface Props extends Omit<TransferTab, 'load'> {
  /** Asks for the orders whose code holds the text. */
  load: (code: string) => Promise<readonly TransferOrder[]>;
}

/** The orders that leave a store. Those without photos can be ticked, to get the same ones together. */
export function OutgoingTab({ load, of, placeOf, onOpen }: Props) {
  const [search, setSearch] = useState('');
  const [edition, setEdition] = useState(0);
  const today = useToday();
  const query = useCallQuery(() => load(search.trim().toUpperCase()), { of, search, today });
  const ticks = useTicks(`${edition} ${search} ${today}`);
  const dispatch = useAppDispatch();
  const orders = query.data ?? [];
  const ticked = orders.filter((order) => !hasPhotos(order) && ticks.has(order.transfer_id));

  function reload() {
    setEdition((last) => last + 1);
    query.reload();
  }
  // Those that have photos by now are not ticked any more.
  useNews(transferNews, () => query.reload());
  function find(code: string) {
    setSearch(code);
    reload();
  }
  const addPhotos = () =>
    dispatch(
      actions.navChangeScreen({
        screenName: 'CONFIRM_TF_TRACKING_SCREEN',
        items: ticked,
      }),
    );

  return (
    <View style={styles.tab}>
      <SearchField value={search} onSearch={find} delay={null} placeholder="Nhập mã TF cần tìm" />
      <View style={styles.ticked}>
        <Text style={styles.count}>{`Số lượng: ${ticked.length}`}</Text>
        <Button text="Upload" look="compact" disabled={ticked.length === 0} onPress={addPhotos} />
      </View>
      <PagedList
        source={{
          ...listOfQuery(query, orders),
          keyOf: ({ transfer_id }) => transfer_id,
          refresh: reload,
          retry: reload,
        }}
        empty={<EmptyRetryView icon="truck-outline" description="Không có TF" onRetryPress={reload} />}
        renderItem={(order) => (
          <TransferOrderRow
            order={order}
            place={placeOf(order)}
            onPress={() => onOpen(order)}
            mark={
              hasPhotos(order) ? (
                <View style={styles.mark}>
                  <Icon materialIcon="check-circle" size={24} color={Colors.green} />
                </View>
              ) : (
                <CheckBox
                  label={`Chọn ${order.transfer_id}`}
                  value={ticks.has(order.transfer_id)}
                  onValueChange={() => ticks.toggle(order.transfer_id)}
                />
              )
            }
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  ticked: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: pageInset, paddingVertical: 4 },
  count: { flex: 1 },
  mark: { width: 44, alignItems: 'center' },
});
