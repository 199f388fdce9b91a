import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { roundedValue } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  label: string;
  value?: string | number | null;
  /** The label is long, and its value short. */
  isWide?: boolean;
}

/** "Thương hiệu: …", with its label also where nothing is known. */
export const CardLine = ({ label, value, isWide = false }: Props) => (
  <View accessible style={styles.line}>
    <Text size={FontSizes.small} color={Colors.warm_grey} style={isWide ? styles.wide : styles.label}>
      {label}
    </Text>
    <Text face="medium" color={Colors.dark} style={styles.value}>
      {roundedValue(value)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  label: { width: 100 },
  wide: { width: 140 },
  value: { flex: 1 },
});
