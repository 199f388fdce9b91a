import { StyleSheet, View } from 'react-native';

import { BarFrame } from '@/components/frame/BarFrame';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

/** What a feature opens until it is built. */
export const UnbuiltScreen = () => (
  <BarFrame title="Sắp ra mắt">
    <View style={styles.body}>
      <Icon materialIcon="hammer-wrench" size={72} color={Colors.primaryKeyColor} />
      <Text face="medium" size={FontSizes.h18} style={styles.text}>
        Tính năng đang được xây dựng
      </Text>
    </View>
  </BarFrame>
);

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  text: { textAlign: 'center' },
});
