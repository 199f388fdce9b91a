/*
 * Stacks a small grey caption above the children it is given, inside one padded column, so
 * neighbouring groups can be told apart.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

export const Section = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={{ padding: 16, paddingBottom: 8, gap: 4 }}>
    <Text size={12} color={Colors.warm_grey}>
      {name}
    </Text>
    {children}
  </View>
);
