import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import { Card } from '@/components/Card';
import { DateField } from '@/components/dates/DateField';
import { MoneyInput } from '@/components/inputs/MoneyInput';
import type { ChainedField } from '@/components/inputs/useFieldChain';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useToday } from '@/platform/useToday';

import { revenueAmounts, type RevenueAmount } from '../revenueAmounts';
import { yesterday, type RevenueLine } from './CashForm';

interface Props {
  receipt: { index: number; item: RevenueLine };
  /** What is wrong with its day. */
  error?: string;
  fieldOf: (amount: RevenueAmount) => ChainedField;
  onChangeCashCollections: (change: Partial<RevenueLine>) => void;
  /** Without it the line stays. */
  onRemoveReceipt?: () => void;
}

/** One day's takings, by where the cash comes from. */
export function RevenueLineEditor({
  receipt: { index, item },
  error,
  fieldOf,
  onChangeCashCollections,
  onRemoveReceipt,
}: Props) {
  const today = useToday();
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text face="bold" size={FontSizes.h18} color={Colors.dark}>{`${index + 1}.`}</Text>
        <View style={styles.day}>
          <DateField
            title="Ngày Doanh Thu:"
            format="YYYY/MM/DD"
            containerStyle={styles.date}
            value={dayjs(item.date)}
            error={error}
            maxDate={yesterday(today)}
            onChange={(day) => onChangeCashCollections({ date: day.format('YYYY-MM-DD') })}
          />
        </View>
        {onRemoveReceipt ? <RemoveButton name={`khoản thu ${index + 1}`} onPress={onRemoveReceipt} /> : null}
      </View>
      {revenueAmounts.map(({ key, label }) => (
        <View key={key} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <MoneyInput
            {...fieldOf(key)}
            label={label}
            placeholder="Nhập số tiền"
            maxLength={11}
            value={item[key]}
            onChangeValue={(amount) => onChangeCashCollections({ [key]: amount ?? 0 })}
            style={styles.input}
          />
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  day: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flex: 1 },
  input: { width: 150, minHeight: 48, textAlign: 'right' },
  date: { elevation: 0, shadowOpacity: 0, borderColor: Colors.greyBorder },
});
