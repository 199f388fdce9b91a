import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  title: string;
  /** A button at the right. */
  children?: ReactNode;
}

export const SectionHead = ({ title, children }: Props) => (
  <View style={styles.row}>
    <Text
      accessibilityRole="header"
      face="demiBold"
      size={FontSizes.h18}
      color={Colors.dark}
      style={styles.title}
    >
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 44, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
