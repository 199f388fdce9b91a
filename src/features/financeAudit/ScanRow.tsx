import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { getSeparateShipmentAndDate } from './getSeparateShipmentAndDate';
import { upTo } from './upTo';

interface Props {
  scan: {
    readonly barcode?: string | null;
    /** Whether the count went up. */
    readonly type_scan?: boolean | null;
    readonly amount_change?: number | null;
    readonly new_stock_quantity?: number | null;
  };
}

/** What a scan has changed, and the count after it. */
export function ScanRow({ scan }: Props) {
  const color = scan.type_scan ? Colors.blue : Colors.red;
  return (
    <View accessible style={styles.row}>
      <Text style={styles.text}>{getSeparateShipmentAndDate(scan.barcode)}</Text>
      <View
        role="img"
        aria-label={`${scan.type_scan ? 'Thêm' : 'Bớt'} ${upTo(999, scan.amount_change)}`}
        style={styles.change}
      >
        <Icon materialIcon={scan.type_scan ? 'arrow-up-bold' : 'arrow-down-bold'} size={18} color={color} />
        <Text face="demiBold" color={color}>
          {upTo(999, scan.amount_change)}
        </Text>
      </View>
      <Text face="demiBold" color={Colors.dark} style={styles.count}>
        {upTo(999, scan.new_stock_quantity)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: pageInset,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
  text: { flex: 3 },
  change: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  count: { flex: 1, textAlign: 'right' },
});
