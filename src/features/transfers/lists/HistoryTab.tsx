import { StyleSheet, View } from 'react-native';

import { Collapsible } from '@/components/details/Collapsible';
import { StatusChip } from '@/components/details/StatusChip';
import { Icon } from '@/components/icons/Icon';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';
import { useRestQuery } from '@/data/rest/useRestQuery';
import { useToday } from '@/platform/useToday';

import { dayGroups, type DayGroup } from './dayGroups';
import { TransferOrderRow } from './TransferOrderRow';
import type { TransferTab } from './TransferTab';

interface Props extends TransferTab {
  days: number;
}

/** The orders of the last days, which open a day at a time. */
export function HistoryTab({ days, load, of, placeOf, onOpen }: Props) {
  const query = useRestQuery(load, { of, today: useToday() });
  const groups = query.data && dayGroups(query.data, days);

  const ordersOf = ({ orders }: DayGroup) =>
    orders.length === 0 ? (
      <Text color={Colors.warm_grey} style={styles.none}>
        Không có dữ liệu
      </Text>
    ) : (
      orders.map((order) => (
        <TransferOrderRow
          key={order.transfer_id}
          order={order}
          place={placeOf(order)}
          onPress={() => onOpen(order, query.reload)}
        />
      ))
    );

  return (
    <PagedList
      source={{ ...listOfQuery(query, groups), keyOf: ({ day }) => day }}
      renderItem={(group) => (
        <Collapsible
          renderHeader={(isOpen) => (
            <View style={styles.day}>
              <Text face="demiBold" size={FontSizes.medium} color={Colors.dark} style={styles.date}>
                {group.day}
              </Text>
              <View>
                <StatusChip text={`${group.orders.length} TF`} color={Colors.primaryKeyColor} />
              </View>
              <Icon
                materialIcon={isOpen ? 'chevron-up' : 'chevron-down'}
                size={24}
                color={Colors.warm_grey}
              />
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
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: pageInset,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
  date: { flex: 1 },
  none: { padding: pageInset, backgroundColor: Colors.white },
});
