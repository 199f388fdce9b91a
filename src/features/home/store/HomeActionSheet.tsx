import { StyleSheet, View } from 'react-native';

import { Line } from '@/components/details/Line';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { FontSizes } from '@/components/theme/Fonts';
import { Touchable } from '@/components/Touchable';

interface Props {
  onGPS: () => void;
  onQRCode: () => void;
  onClose: () => void;
}

/** Where the employee's store shall come from. */
export const HomeActionSheet = ({ onGPS, onQRCode, onClose }: Props) => (
  <View style={styles.sheet}>
    <View style={styles.card}>
      <Choice label="Sử dụng GPS" onPress={onGPS} />
      <Line />
      <Choice label="Danh sách cửa hàng" onPress={onQRCode} />
    </View>
    <View style={styles.card}>
      <Choice face="bold" color={Colors.red2} label="Huỷ" onPress={onClose} />
    </View>
  </View>
);

interface ChoiceProps {
  label: string;
  color?: string;
  face?: 'regular' | 'bold';
  onPress: () => void;
}

const Choice = ({ label, face, color = Colors.primaryKeyColor, onPress }: ChoiceProps) => (
  <Touchable onPress={onPress} style={styles.choice}>
    <Text face={face} size={FontSizes.h20} color={color}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  sheet: { width: '100%', padding: 12, gap: 12 },
  card: { overflow: 'hidden', borderRadius: 12, backgroundColor: Colors.white },
  choice: { minHeight: 60, padding: 12, alignItems: 'center', justifyContent: 'center' },
});
