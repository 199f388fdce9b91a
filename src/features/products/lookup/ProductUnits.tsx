import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Text, type TextProps } from '@/components/Text';
import { formatThousands } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { StoreUnit } from '../shared/StoreProduct';
import { unitColor } from './unitColor';

const priceText = (price: StoreUnit['price']) => (price ? `${formatThousands(price)} đ` : price);

/** What each unit of a product costs, and how much there is of it. */
export const ProductUnits = ({ units }: { units: readonly StoreUnit[] }) =>
  units.length === 0 ? null : (
    <Card style={styles.card}>
      <View style={[styles.row, styles.head]}>
        <Head style={styles.unit}>Đ.vị</Head>
        <Head style={styles.price}>Đơn giá</Head>
        <Head>Tồn kho AX</Head>
        <Head>Tồn kho CH</Head>
        <Head>Bán trong 30d</Head>
      </View>
      {units.map((unit, position) => (
        <View key={unit.db_id} accessible style={styles.row}>
          <View style={[styles.cell, styles.unit]}>
            <View style={[styles.bar, { backgroundColor: unitColor(position) }]} />
            <Text>{unit.unit}</Text>
          </View>
          <Value face="demiBold" style={styles.price}>
            {priceText(unit.price)}
          </Value>
          <Value>{unit.stock_quantity}</Value>
          <Value face="demiBold">{unit.store_stock_quantity}</Value>
          <Value>{unit.sale_quantity_in_30_days}</Value>
        </View>
      ))}
    </Card>
  );

const Head = ({ style, ...text }: TextProps) => (
  <Text
    face="demiBold"
    size={FontSizes.micro}
    color={Colors.warm_grey}
    style={[styles.cell, style]}
    {...text}
  />
);

const Value = ({ style, ...text }: TextProps) => (
  <Text size={FontSizes.medium} color={Colors.dark} style={[styles.cell, style]} {...text} />
);

const styles = StyleSheet.create({
  card: { marginHorizontal: 0, padding: 0, gap: 0 },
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
  unit: { flexDirection: 'row', alignItems: 'center', gap: 6, textAlign: 'left' },
  price: { flex: 1.6 },
  bar: { width: 5, height: 20, borderRadius: 2 },
});
