import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ElevatedView } from '@/components/frame/ElevatedView';
import { ClosableTitle } from '@/components/sheets/ClosableTitle';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { FontSizes } from '@/components/theme/Fonts';
import { Touchable } from '@/components/Touchable';

interface CardProps {
  title: string;
  onPressClose: () => void;
  children: ReactNode;
}

/** A question whose answers are tiles side by side. */
export const ChooserCard = ({ title, onPressClose, children }: CardProps) => (
  <View style={styles.card}>
    <ClosableTitle title={title} onClose={onPressClose} />
    <View style={styles.tiles}>{children}</View>
  </View>
);

interface TileProps {
  label: string;
  picture?: ReactNode;
  onPress: () => void;
}

export const ChooserTile = ({ label, picture, onPress }: TileProps) => (
  <Touchable onPress={onPress} style={styles.fill}>
    <ElevatedView elevation={2} style={styles.tile}>
      {picture}
      <Text face="medium" size={FontSizes.medium} color={Colors.blue} style={styles.label}>
        {label}
      </Text>
    </ElevatedView>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    width: '92%',
    maxWidth: 440,
    padding: 16,
    gap: 12,
    borderRadius: 10,
    backgroundColor: Colors.f7f7f9,
  },
  fill: { flex: 1 },
  tiles: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    minHeight: 126,
    padding: 12,
    gap: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  label: { textAlign: 'center' },
});
