import { StyleSheet, View } from 'react-native';

import { MoneyInput } from '@/components/inputs/MoneyInput';
import type { ChainedField } from '@/components/inputs/useFieldChain';
import { Text } from '@/components/Text';
import { formatCurrency } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';
import { useRoom } from '@/platform/useRoom';

interface Props {
  value: number;
  count: number | undefined;
  field: ChainedField;
  onChange: (count: number) => void;
}

/** How many notes of one face value there are. */
export function ItemSheetNotes({ value, count, field, onChange }: Props) {
  const { isNarrow } = useRoom();
  const sum = (
    <Text
      face="demiBold"
      color={count ? Colors.dark : Colors.gray_187_187_187}
      style={isNarrow ? styles.sumBelow : styles.sum}
    >
      {formatCurrency(value * (count ?? 0))}
    </Text>
  );
  return (
    <View>
      <View style={styles.row}>
        <View style={[styles.face, isNarrow && styles.wideFace]}>
          <Text face="bold" size={FontSizes.medium} color={Colors.dark}>
            {formatCurrency(value)}
          </Text>
        </View>
        <MoneyInput
          {...field}
          label={`Số tờ ${formatCurrency(value)}`}
          placeholder="Điền số..."
          maxLength={6}
          value={count || null}
          onChangeValue={(typed) => onChange(typed ?? 0)}
          style={styles.input}
        />
        <Text>tờ</Text>
        {isNarrow ? null : sum}
      </View>
      {isNarrow && count ? sum : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  face: {
    width: 84,
    minHeight: 48,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: Corners.control,
    backgroundColor: '#F8F8F8',
  },
  wideFace: { width: 110 },
  input: { flex: 1, minHeight: 48, fontSize: FontSizes.h18, textAlign: 'center' },
  sum: { width: 96, textAlign: 'right' },
  sumBelow: { textAlign: 'right' },
});
