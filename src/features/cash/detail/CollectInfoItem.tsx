import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { formatCurrency } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import type { RevenueDetail } from '@/store/cash/CashCollection';

import { revenueAmounts } from '../revenueAmounts';

/** One day's takings, to read. */
export const CollectInfoItem = ({
  data: { item, index },
}: {
  data: { item: RevenueDetail; index: number };
}) => (
  <Card>
    <Text face="bold" color={Colors.dark}>{`${index + 1}.`}</Text>
    {[
      { label: 'Ngày Doanh Thu:', value: dateText(item.date, 'YYYY/MM/DD') },
      ...revenueAmounts.map(({ key, label }) => ({ label, value: formatCurrency(item[key]) })),
    ].map(({ label, value }) => (
      <View key={label} accessible style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text face="demiBold" color={Colors.dark}>
          {value}
        </Text>
      </View>
    ))}
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  label: { flex: 1 },
});
