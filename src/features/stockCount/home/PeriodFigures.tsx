/*
 * Shows what is left, counted and lost in a period, each as a number above a bar.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { formatNumber } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { progressOf, type CountPeriod } from '../CountPeriod';
import { CountProgressBar } from './CountProgressBar';

/** How far a period has come: three figures, each with its share of all products. */
export function PeriodFigures({ period }: { period: CountPeriod }) {
  const { all, left, counted, lost } = progressOf(period);
  // Each share is taken of all products, not of those counted: 4 lost out of 26 fill about 15% of
  // the bar. A period without products gives 0 instead of dividing by zero. Being accessible as a
  // whole, label and number are read out together.
  const figure = (label: string, count: number, color: string) => (
    <View accessible style={styles.figure}>
      <Text color={Colors.warm_grey}>{label}</Text>
      <Text face="demiBold" size={FontSizes.h20} color={Colors.dark}>
        {formatNumber(count)}
      </Text>
      <CountProgressBar percent={all > 0 ? (count / all) * 100 : 0} color={color} />
    </View>
  );
  return (
    <View style={styles.figures}>
      {figure('Chưa kiểm', left, Colors.orange)}
      {figure('Đã kiểm', counted, Colors.primaryKeyColor)}
      {figure('Bị mất', lost, Colors.red)}
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', gap: 16, paddingHorizontal: 14 },
  figure: { flex: 1, gap: 2 },
});
