import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DialogCard } from '@/components/dialogs/DialogCard';
import { ElevatedView } from '@/components/frame/ElevatedView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Touchable } from '@/components/Touchable';

interface CardProps {
  title: string;
  onPressClose: () => void;
  children: ReactNode;
}

/** A question whose answers are tiles side by side. */
export const ChooserCard = ({ title, onPressClose, children }: CardProps) => (
  <DialogCard title={title} onClose={onPressClose}>
    <View style={styles.tiles}>{children}</View>
  </DialogCard>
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
