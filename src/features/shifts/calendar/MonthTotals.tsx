import { ScrollView, StyleSheet, View } from 'react-native';

import { ElevatedView } from '@/components/frame/ElevatedView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

import { countText } from '../shared/shiftTexts';

const cards = [
  { label: 'Ngày công', total: 'total_work_day_value', unit: ' /ngày', color: Colors.primaryKeyColor },
  { label: 'Nghỉ phép', total: 'total_day_off', unit: ' /ngày', color: '#00ff00' },
  { label: 'Chưa hoàn thành', total: 'total_partially_complete_shift', unit: '/ca', color: Colors.orange },
  { label: 'Vắng mặt', total: 'total_absent_shift', unit: ' /ca', color: Colors.red },
] as const;

interface Props {
  /** The service's own counts; without them the cards stay empty. */
  totals?: { readonly [Total in (typeof cards)[number]['total']]?: number | null } | null;
}

export const MonthTotals = ({ totals }: Props) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.line}
    contentContainerStyle={styles.cards}
  >
    {cards.map(({ label, total, unit, color }) => (
      <ElevatedView key={total} elevation={3} style={styles.card}>
        <Text color={Colors.warm_grey} style={styles.label}>
          {label}
        </Text>
        <View style={[styles.bar, { backgroundColor: color }]} />
        <Text color={Colors.warm_grey}>
          <Text face="demiBold" size={FontSizes.h20} color={Colors.charcoal_grey}>
            {countText(totals?.[total])}
          </Text>
          {unit}
        </Text>
      </ElevatedView>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  line: { flexGrow: 0, flexShrink: 0, marginHorizontal: -pageInset },
  cards: { flexGrow: 1, padding: 8, gap: 6 },
  card: { flexGrow: 1, padding: 8, gap: 4, borderRadius: 8, backgroundColor: Colors.white },
  label: { textAlign: 'right' },
  bar: { width: 24, height: 4, borderRadius: 2 },
});
