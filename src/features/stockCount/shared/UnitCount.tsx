/*
 * Draws one row for a unit: its name and ERP figure on one side, the store's count on the other.
 * Whether `onChange` is given decides the mode. With it the count is a stepper, and the row is not
 * one accessible element, so that the stepper's controls can be reached on their own; without it
 * the row is read out as a whole.
 */
import { StyleSheet, View } from 'react-native';

import { QuantityStepper } from '@/components/inputs/QuantityStepper';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { formatNumber } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  /** The unit's name, such as "Hộp". */
  unit?: string | null;
  /** What the ERP holds, where the employee may know it. */
  erpQuantity?: number | null;
  /**
   * Shown only together with `erpQuantity`: null or undefined hides both, while 0 is still shown
   * as a figure.
   */
  erpName?: string;
  /**
   * When missing, the stepper starts from 0, but the read-only row leaves the figure blank, so an
   * uncounted unit does not look like a count of 0.
   */
  count?: number | null;
  /** Lets the count be changed; without it the count is only read. */
  onChange?: (count: number) => void;
}

/** How much of one unit the store holds. */
export const UnitCount = ({ unit, erpQuantity, erpName = 'SL trên Ax:', count, onChange }: Props) => (
  <View accessible={!onChange} style={styles.row}>
    <View style={styles.unit}>
      <Text face="medium" size={FontSizes.h18} color={Colors.dark}>
        {unit?.toLocaleUpperCase('vi')}
      </Text>
      {erpQuantity == null ? null : (
        <Text color={Colors.warm_grey}>
          {erpName} <Title>{formatNumber(erpQuantity)}</Title>
        </Text>
      )}
    </View>
    <View style={styles.count}>
      <Text color={Colors.warm_grey}>SL tại cửa hàng:</Text>
      {onChange ? (
        <QuantityStepper
          value={count ?? 0}
          onChangeText={onChange}
          label={`SL tại cửa hàng, ${unit ?? 'đơn vị'}`}
        />
      ) : (
        <Text face="demiBold" size={FontSizes.h20} color={Colors.dark}>
          {count == null ? null : formatNumber(count)}
        </Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.greyBorder,
  },
  unit: { flexShrink: 1, gap: 4 },
  count: { alignItems: 'flex-end', gap: 4 },
});
