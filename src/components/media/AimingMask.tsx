import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { AimingFrame } from './AimingFrame';

interface Props {
  title?: string;
  hint: string;
  /** Stands below the clear square. */
  children?: ReactNode;
}

/** Dims the camera's picture but for the square in which a code is aimed. */
export const AimingMask = ({ title, hint, children }: Props) => (
  <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
    <View style={[styles.dim, styles.above]}>
      {title ? (
        <Text face="bold" size={FontSizes.h20} color={Colors.white} style={styles.hint}>
          {title}
        </Text>
      ) : null}
      <Text face="lightItalic" size={16} color={Colors.white} style={styles.hint}>
        {hint}
      </Text>
    </View>
    <View style={styles.middle} pointerEvents="none">
      <View style={[styles.dim, styles.beside]} />
      <View style={styles.square}>
        <AimingFrame size={250} />
        <View style={styles.centre}>
          <AimingFrame size={100} />
        </View>
      </View>
      <View style={[styles.dim, styles.beside]} />
    </View>
    <View style={[styles.dim, styles.below]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0,0,0,0.5)' },
  beside: { flex: 1 },
  // On a low screen, what stands above and below the square has its room first, and the square shrinks.
  above: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  hint: { maxWidth: 310, textAlign: 'center', lineHeight: 22 },
  middle: { flexDirection: 'row', flexBasis: 250, flexShrink: 1, minHeight: 40, overflow: 'hidden' },
  square: { aspectRatio: 1 },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  below: {
    flexGrow: 1.2,
    alignItems: 'center',
    paddingVertical: 8,
    gap: 4,
  },
});
