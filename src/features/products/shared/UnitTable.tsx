import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Text, type TextProps } from '@/components/Text';
import { formatNumber } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { unitColor } from './unitColor';

export interface UnitColumn<Unit> {
  title: string;
  /** A number is written like any figure. */
  valueOf: (unit: Unit) => string | number | null | undefined;
  /** For amounts of money. */
  isWide?: boolean;
  /** What customers ask for. */
  isStrong?: boolean;
}

interface Props<Unit> {
  units: readonly Unit[];
  columns: readonly UnitColumn<Unit>[];
}

/** The units in which a product is sold, a line each. */
export const UnitTable = <Unit extends { db_id: number; unit?: string | null }>({
  units,
  columns,
}: Props<Unit>) =>
  units.length === 0 ? null : (
    <Card style={styles.table}>
      <View style={[styles.row, styles.head]}>
        <Head style={styles.unit}>Đ.vị</Head>
        {columns.map(({ title, isWide }) => (
          <Head key={title} style={isWide && styles.wide}>
            {title}
          </Head>
        ))}
      </View>
      {units.map((unit, position) => (
        <View key={unit.db_id} accessible style={styles.row}>
          <View style={[styles.cell, styles.unit]}>
            <View style={[styles.bar, { backgroundColor: unitColor(position) }]} />
            <Text style={styles.name}>{unit.unit}</Text>
          </View>
          {columns.map(({ title, valueOf, isWide, isStrong }) => (
            <Text
              key={title}
              face={isStrong ? 'demiBold' : 'regular'}
              size={FontSizes.medium}
              color={Colors.dark}
              style={[styles.cell, isWide && styles.wide]}
            >
              {textOf(valueOf(unit))}
            </Text>
          ))}
        </View>
      ))}
    </Card>
  );

const textOf = (value: string | number | null | undefined) =>
  typeof value === 'number' ? formatNumber(value) : value;

const Head = ({ style, ...text }: TextProps) => (
  <Text
    face="demiBold"
    size={FontSizes.micro}
    color={Colors.warm_grey}
    style={[styles.cell, style]}
    {...text}
  />
);

const styles = StyleSheet.create({
  table: { marginHorizontal: 0, padding: 0, gap: 0 },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.greyBorder,
  },
  head: { borderTopWidth: 0 },
  cell: { flex: 1, textAlign: 'right' },
  unit: { flex: 1.2, flexDirection: 'row', alignItems: 'center', gap: 6, textAlign: 'left' },
  name: { flexShrink: 1 },
  wide: { flex: 1.8 },
  bar: { width: 5, height: 20, borderRadius: 2 },
});
