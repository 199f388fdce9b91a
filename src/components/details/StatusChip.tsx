import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Text } from '../Text';

interface StatusChipProps {
  text: string | null | undefined;
  color: string;
}

/** A status. Its colour is in the dot and the ground, so that the text can be read in any colour. */
export const StatusChip = ({ text, color }: StatusChipProps) =>
  text ? (
    <View style={styles.chip}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: color, opacity: 0.14 }]} />
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text face="medium" size={13} color={Colors.charcoal_grey} style={styles.text}>
        {text}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexShrink: 1,
    maxWidth: '100%',
    gap: 6,
    overflow: 'hidden',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  text: { flexShrink: 1 },
});
