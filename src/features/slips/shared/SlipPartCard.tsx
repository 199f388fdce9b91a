import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { Text } from '@/components/Text';
import { lookOfSlip } from '@/config/slipStatus';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

interface Props {
  /** What the card is known by: a slip's code, or a store's. */
  code?: string | null;
  part: {
    readonly db_status?: number | null;
    readonly status?: string | null;
    readonly quantity?: number | null;
    readonly large_plastic_quantity?: number | null;
    readonly small_plastic_quantity?: number | null;
  };
  /** The line that says who brings it, or where it goes. */
  children: ReactNode;
  footer?: ReactNode;
}

/** What a run brings to one store, and how far that is. */
export function SlipPartCard({ code, part, children, footer }: Props) {
  const counts = [
    [part.quantity, 'Carton'],
    [part.large_plastic_quantity, 'Nhựa lớn'],
    [part.small_plastic_quantity, 'Nhựa nhỏ'],
  ] as const;
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text face="bold" color={Colors.white} style={styles.code}>
          {code}
        </Text>
        <StatusChip {...lookOfSlip(part)} />
      </View>
      {children}
      <View style={styles.counts}>
        {counts.map(([count, unit], index) => (
          <View key={unit} accessible style={[styles.count, index > 0 && styles.ruled]}>
            <Text color={Colors.warm_grey} size={FontSizes.micro} style={styles.centered}>
              <Text face="medium" size={FontSizes.h18} color={Colors.dark}>
                {count}
              </Text>
              /{unit}
            </Text>
          </View>
        ))}
      </View>
      {footer}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  code: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: Corners.control,
    backgroundColor: Colors.primaryKeyColor,
  },
  counts: { flexDirection: 'row' },
  count: { flex: 1, paddingHorizontal: 4 },
  ruled: { borderLeftWidth: 1, borderLeftColor: Colors.grayText },
  centered: { textAlign: 'center' },
});
