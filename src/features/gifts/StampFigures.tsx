import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { CustomerStamp } from './CustomerStamp';

type Figures = Pick<CustomerStamp, 'total_stamp' | 'exchange_quantity' | 'used_stamp' | 'stamp'>;

/** What a customer has received, used and still has. Who has no stamps yet has none of anything. */
export function StampFigures({ stamps }: { stamps: Figures | null | undefined }) {
  const figures = [
    ['Tổng số tem đã nhận', `${stamps?.total_stamp ?? 0} tem`],
    ['Số lần đổi (tối đa 3 lần)', `${stamps?.exchange_quantity ?? 0} lần`],
    ['Số tem đã sử dụng', `${stamps?.used_stamp ?? 0} tem`],
    ['Số tem có thể sử dụng', `${stamps?.stamp ?? 0} tem`, Colors.green],
  ] as const;
  return (
    <View style={styles.figures}>
      {figures.map(([label, value, color]) => (
        <View key={label} accessible style={styles.figure}>
          <Text color={color}>{label}</Text>
          <Text face="bold" size={FontSizes.h18} color={color ?? Colors.dark}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  figure: { width: '50%', gap: 2, paddingRight: 8 },
});
