import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { formatCurrency } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { faceValueOf } from '../denominations';

/** How many notes of one face value were handed over, to read. */
export const DenominationItem = ({ item: { name, number } }: { item: { name: string; number: number } }) => (
  <View accessible style={styles.row}>
    <Text face="bold" color={Colors.dark} style={styles.face}>
      {formatCurrency(faceValueOf(name))}
    </Text>
    <Text face="demiBold" color={Colors.dark} style={styles.count}>
      {number}
    </Text>
    <Text>tờ</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    borderRadius: Corners.control,
    backgroundColor: '#F8F8F8',
  },
  face: { width: 80, textAlign: 'right' },
  count: { flex: 1, textAlign: 'right' },
});
