import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Facts } from '@/components/details/Facts';
import { Text, type TextProps } from '@/components/Text';
import { Title } from '@/components/Title';
import { formatNumber } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useRoom } from '@/platform/useRoom';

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

/** The units in which a product is sold, a line each; on a narrow screen, a line for each figure. */
export function UnitTable<Unit extends { db_id: number; unit?: string | null }>({
  units,
  columns,
}: Props<Unit>) {
  const { isNarrow } = useRoom();
  if (units.length === 0) return null;
  if (isNarrow)
    return (
      <Card>
        {units.map((unit, position) => (
          <View key={unit.db_id}>
            <View style={styles.unitLine}>
              <View style={[styles.bar, { backgroundColor: unitColor(position) }]} />
              <Title>{unit.unit}</Title>
            </View>
            <Facts
              facts={columns.map(({ title, valueOf }) => [title, textOf(valueOf(unit))])}
              lineStyle={styles.fact}
            />
          </View>
        ))}
      </Card>
    );
  return (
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
}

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
  table: { padding: 0, gap: 0 },
  unitLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fact: { paddingVertical: 8 },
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
