import { StyleSheet, View } from 'react-native';

import { Collapsible } from '@/components/details/Collapsible';
import { SectionHeader } from '@/components/details/SectionHeader';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { RowList } from '@/components/lists/RowList';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { useToday } from '@/platform/useToday';

import { transferNews } from '../photos/attachPhotos';
import { dayGroups, type DayGroup } from './dayGroups';
import { TransferOrderRow } from './TransferOrderRow';
import type { TransferTab } from './TransferTab';

interface Props extends TransferTab {
  days: number;
}

/** The orders of the last days, which open a day at a time. */
export function HistoryTab({ days, load, of, placeOf, onOpen }: Props) {
  const query = useCallQuery(load, { of, today: useToday() });
  useNews(transferNews, () => query.reload());
  const groups = query.data && dayGroups(query.data, days);

  const ordersOf = ({ orders }: DayGroup) =>
    orders.length === 0 ? (
      <Text color={Colors.warm_grey} style={styles.none}>
        Không có dữ liệu
      </Text>
    ) : (
      <View style={styles.orders}>
        {orders.map((order) => (
          <TransferOrderRow
            key={order.transfer_id}
            order={order}
            place={placeOf(order)}
            onPress={() => onOpen(order)}
          />
        ))}
      </View>
    );

  return (
    <RowList
      source={{ ...listOfQuery(query, groups), keyOf: ({ day }) => day }}
      renderItem={(group) => (
        <Collapsible
          renderHeader={(isOpen) => (
            <View style={styles.day}>
              <SectionHeader title={group.day} count={`${group.orders.length} TF`} isOpen={isOpen} />
            </View>
          )}
          renderBody={(isOpen) => isOpen && ordersOf(group)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  day: {
    paddingHorizontal: pageInset,
    paddingVertical: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
  orders: { paddingHorizontal: pageInset },
  none: { padding: pageInset, backgroundColor: Colors.white },
});
