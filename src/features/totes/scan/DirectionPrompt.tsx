import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { Icon } from '@/components/icons/Icon';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { Direction } from './ToteWork';

interface Props {
  choices: Record<Direction, string>;
  onChoose: (direction: Direction) => void;
  onClose: () => void;
}

const icons = { in: 'package-down', out: 'package-up' } as const;

/** Asks which way the totes go. */
export const DirectionPrompt = ({ choices, onChoose, onClose }: Props) => (
  <DialogContainer onBack={onClose}>
    <DialogCard title="Bạn muốn quét Barcode xác nhận" onClose={onClose}>
      <View style={styles.cards}>
        {(['in', 'out'] as const).map((direction) => (
          <Card key={direction} style={styles.card} onPress={() => onChoose(direction)}>
            <Icon materialIcon={icons[direction]} size={64} color={Colors.primaryKeyColor} />
            <Title size={FontSizes.h18}>{choices[direction]}</Title>
          </Card>
        ))}
      </View>
    </DialogCard>
  </DialogContainer>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: 12 },
  card: {
    flex: 1,
    minHeight: 140,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
});
