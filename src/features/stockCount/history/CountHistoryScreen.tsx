/*
 * Lists the count periods of the employee's store, page by page, and opens the products of the one
 * that is tapped. The store id comes from the app's state and goes into a paged query, whose rows
 * PeriodRow draws with the figures that progressOf derives. News of a count renews the list, so
 * the figures of a period don't stay behind.
 */
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { HistoryCheckSumQuery } from '@/__generated__/HistoryCheckSumQuery.graphql';
import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { formatNumber } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { progressOf, type CountPeriod } from '../CountPeriod';
import { useCountNews } from '../shared/useCountNews';

/**
 * Without masking, the fragment's fields can be read straight from each row, which lets a row be
 * passed on as a CountPeriod. The screen itself sets only the store; page and limit are not among
 * the variables it gives.
 */
const query = graphql`
  query HistoryCheckSumQuery($store_id: Int, $page: Int, $limit: Int) {
    storeCheckInventory(store_id: $store_id, page: $page, limit: $limit) {
      ...CountPeriod @relay(mask: false)
    }
  }
`;

/** The count periods of the store, each with what it came to. */
export function CountHistoryScreen() {
  const dispatch = useAppDispatch();
  // Undefined while no store is chosen, which the query's optional variable permits.
  const store_id = useAppSelector((state) => state.user.store?.db_id);
  const periods = usePagedQuery<HistoryCheckSumQuery>(query, { store_id });
  // The current period is on the list, too, and may be counted from it.
  useCountNews(() => periods.renew());
  return (
    <BarFrame title="Lịch sử kiểm kê">
      <PagedList
        source={periods}
        emptyText="Hiện tại chưa có lịch sử"
        emptyIcon="bell-outline"
        renderItem={(period) => (
          <PeriodRow
            period={period}
            onPress={() => dispatch(actions.navProductList({ storeCheckInventory: period }))}
          />
        )}
      />
    </BarFrame>
  );
}

/**
 * The whole period goes along on a tap, not just its id, because the product list screen takes it
 * as a parameter.
 */
function PeriodRow({ period, onPress }: { period: CountPeriod; onPress: () => void }) {
  const { left, counted, lost } = progressOf(period);
  // A plain function rather than a component, so the three calls below add no component of their
  // own; the colour marks the number, while the label stays grey.
  const figure = (label: string, count: number, color: string) => (
    <View style={styles.figure}>
      <Text color={Colors.warm_grey}>{label}</Text>
      <Text face="demiBold" size={FontSizes.h18} color={color}>
        {formatNumber(count)}
      </Text>
    </View>
  );
  return (
    <Card onPress={onPress}>
      <View style={styles.head}>
        <Text face="demiBold" size={FontSizes.medium} color={Colors.primaryKeyColor}>
          {period.code}
        </Text>
        <Text color={Colors.warm_grey}>
          {dateText(period.start_time, 'DD-MM-YYYY')} – {dateText(period.end_time, 'DD-MM-YYYY')}
        </Text>
      </View>
      <View style={styles.figures}>
        {figure('Chưa kiểm :', left, Colors.orange)}
        {figure('Đã kiểm :', counted, Colors.primaryKeyColor)}
        {figure('Bị mất:', lost, Colors.red)}
      </View>
    </Card>
  );
}

/**
 * The dates wrap below a code that leaves them no room, and the three figures share the width
 * equally.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  figures: { flexDirection: 'row', gap: 12 },
  figure: { flex: 1, gap: 2 },
});
