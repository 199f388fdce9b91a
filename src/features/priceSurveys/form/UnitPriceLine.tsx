import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/inputs/CheckBox';
import { MoneyInput } from '@/components/inputs/MoneyInput';
import { Text } from '@/components/Text';
import { formatMoney } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { UnitPrice } from './PriceDraft';

interface Props {
  value: UnitPrice;
  onChange: (changes: Partial<UnitPrice>) => void;
}

/** What one sales unit costs at the competitor's, above the chain's own price. */
export function UnitPriceLine({ value, onChange }: Props) {
  const { unit, chainPrice, price, discountPrice, hasDiscount } = value;
  return (
    <View style={styles.unit}>
      <Amount
        title="Giá đối thủ"
        unit={unit}
        value={price}
        onChangeValue={(amount) => onChange({ price: amount })}
      />
      <CheckBox
        showsLabel
        label="Giá khuyến mãi"
        value={hasDiscount}
        onValueChange={() => onChange({ hasDiscount: !hasDiscount })}
      />
      {hasDiscount ? (
        <Amount
          title="Giá khuyến mãi"
          unit={unit}
          value={discountPrice}
          onChangeValue={(amount) => onChange({ discountPrice: amount })}
        />
      ) : null}
      {chainPrice === null ? null : (
        <View style={styles.line}>
          <Text color={Colors.warm_grey}>Giá TLQ :</Text>
          <Text face="medium" style={styles.amount}>
            {formatMoney(chainPrice)}
          </Text>
          <Text style={styles.per}>đ/{unit}</Text>
        </View>
      )}
    </View>
  );
}

interface AmountProps {
  title: string;
  unit: string;
  value: number | null;
  onChangeValue: (amount: number | null) => void;
}

const Amount = ({ title, unit, ...amount }: AmountProps) => (
  <View style={styles.line}>
    <MoneyInput
      {...amount}
      label={`${title} ${unit}`}
      delimiter="."
      placeholder="0"
      textAlign="right"
      style={styles.amount}
    />
    <Text style={styles.per}>đ/{unit}</Text>
  </View>
);

const styles = StyleSheet.create({
  unit: {
    gap: 4,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.greyBorder,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  amount: { flex: 1, textAlign: 'right', fontSize: FontSizes.medium },
  per: { width: 70 },
});
