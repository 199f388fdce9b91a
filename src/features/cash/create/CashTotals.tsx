import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { formatCurrency } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners, pageInset } from '@/config/theme/Shapes';
import { useRoom } from '@/platform/useRoom';

interface Props {
  revenue: number;
  counted: number;
  /** Leads to the next field, while somebody types. */
  onNext?: () => void;
}

function outcomeOf(difference: number) {
  if (difference === 0) return { text: 'Khớp', color: Colors.green_25_172_0 };
  const amount = formatCurrency(Math.abs(difference));
  return { text: difference < 0 ? `Thiếu ${amount}` : `Thừa ${amount}`, color: Colors.red_F13642 };
}

/** The takings beside the notes that were counted, always in sight. */
export function CashTotals({ revenue, counted, onNext }: Props) {
  const { text, color } = outcomeOf(counted - revenue);
  const { isLow } = useRoom();
  return (
    <View style={styles.bar}>
      {/* Then the keyboard leaves room for the difference alone. */}
      {isLow && onNext && counted ? null : (
        <View style={styles.sums} accessible role="status" aria-live="polite">
          <Text>
            Doanh thu: <Text face="demiBold">{formatCurrency(revenue)}</Text>
          </Text>
          <Text>
            Đã đếm: <Text face="demiBold">{formatCurrency(counted)}</Text>
          </Text>
        </View>
      )}
      {revenue || counted ? (
        <View style={styles.outcome}>
          {revenue === counted ? <Icon materialIcon="check-circle" size={22} color={color} /> : null}
          <Text face="bold" size={FontSizes.h18} color={color} style={styles.difference}>
            {text}
          </Text>
        </View>
      ) : null}
      {onNext ? (
        <IconButton
          materialIcon="arrow-right"
          size={28}
          color={Colors.white}
          onPress={onNext}
          style={styles.next}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: 10,
    minHeight: 56,
    paddingHorizontal: pageInset,
    paddingVertical: 6,
    borderTopWidth: 1,
    borderTopColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
  sums: { flexGrow: 1 },
  outcome: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 'auto' },
  difference: { textAlign: 'right' },
  next: { width: 64, minHeight: 48, borderRadius: Corners.control, backgroundColor: Colors.blue },
});
