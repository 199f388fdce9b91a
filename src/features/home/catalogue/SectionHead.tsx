import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Title } from '@/components/Title';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  title: string;
  /** A button at the right. */
  children?: ReactNode;
}

export const SectionHead = ({ title, children }: Props) => (
  <View style={styles.row}>
    <Title role="heading" size={FontSizes.h18} style={styles.title}>
      {title}
    </Title>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 44, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
