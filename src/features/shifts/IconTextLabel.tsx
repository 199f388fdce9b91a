import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconChoice } from '@/components/icons/Icon';
import { Text, type TextProps } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';

interface Props extends IconChoice, Pick<TextProps, 'color' | 'face'> {
  children: ReactNode;
}

/** One fact of a shift, led by its glyph. */
export const IconTextLabel = ({ icon, materialIcon, color = Colors.warm_grey, face, children }: Props) => (
  <View style={styles.row}>
    <Icon icon={icon} materialIcon={materialIcon} size={18} color={color} />
    <Text face={face} color={color} numberOfLines={2} style={styles.text}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  text: { flexShrink: 1 },
});
