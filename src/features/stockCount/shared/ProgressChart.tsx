/*
 * Shows a card with named figures and, below them, a line of running totals over the days. The
 * caller passes the figures ready to display and the daily counts raw; the component turns those
 * counts into cumulative values and takes the axis labels from the same `days` array. With no days
 * the chart is left out and the figures stand alone.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { LineChart } from '@/components/charts/LineChart';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  /** Two figures above the line, each with its name. */
  figures: readonly (readonly [name: string, value: string | number])[];
  /** How many products were counted on each day; the line adds them up. */
  days: readonly { day?: string | null; count?: number | null }[];
}

/** How the number of counted products grew, day by day. */
export function ProgressChart({ figures, days }: Props) {
  // Entry `last` sums days 0 to `last`, in the order given, since nothing is sorted here. Counts
  // 3, null, 4 give 3, 3, 7: a missing count adds nothing but keeps its point, so values and
  // labels stay equal in number.
  const totals = days.map((_, last) =>
    days.slice(0, last + 1).reduce((total, { count }) => total + (count ?? 0), 0),
  );
  return (
    <Card style={styles.card}>
      <View style={styles.figures}>
        {figures.map(([name, value], index) => (
          <View key={name} accessible style={[styles.figure, index > 0 && styles.last]}>
            <Title>{name}</Title>
            <Text face="demiBold" size={FontSizes.h20} color={Colors.warm_grey}>
              {value}
            </Text>
          </View>
        ))}
      </View>
      {days.length > 0 ? (
        <LineChart
          labels={days.map(({ day }) => dateText(day, 'DD-MM'))}
          lines={[{ values: totals, color: Colors.primaryKeyColor }]}
        />
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  figures: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  figure: { flexShrink: 1, gap: 4 },
  last: { alignItems: 'flex-end' },
});
