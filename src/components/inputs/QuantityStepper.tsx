import { StyleSheet, useWindowDimensions } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';

import type { IconButtonProps } from '../buttons/IconButton';
import { IconButton } from '../buttons/IconButton';
import { ElevatedView } from '../frame/ElevatedView';
import { TextField } from './TextField';
import { useAmountText } from './useAmountText';

interface QuantityStepperProps {
  value: number;
  /** Gets a whole number from 0 up; 0 when the field is emptied. */
  onChangeText: (value: number) => void;
  /** What is counted, to a screen reader. */
  label: string;
}

/** A count: typed, or changed by one. */
export function QuantityStepper({ value, onChangeText, label }: QuantityStepperProps) {
  const count = useAmountText({
    value,
    onChangeValue: (typed) => onChangeText(typed ?? 0),
    delimiter: '',
    maxLength: 9,
  });
  const { fontScale } = useWindowDimensions();
  const button = (name: string, materialIcon: IconButtonProps['materialIcon'], next: number) => (
    <IconButton
      materialIcon={materialIcon}
      label={`${name}: ${label}`}
      size={24}
      color={Colors.white}
      disabled={next < 0}
      style={[styles.button, next < 0 && styles.spent]}
      onPress={() => onChangeText(next)}
    />
  );
  return (
    <ElevatedView elevation={5} style={styles.capsule}>
      {button('Bớt một', 'minus', value - 1)}
      <TextField
        {...count}
        onChangeText={(typed) => count.onChangeText(/^-\d/.test(typed) ? '0' : typed)}
        accessibilityLabel={label}
        returnKeyType="done"
        selectTextOnFocus
        style={[styles.count, { width: Math.max(44, 16 + String(value).length * 11 * fontScale) }]}
      />
      {button('Thêm một', 'plus', value + 1)}
    </ElevatedView>
  );
}

const styles = StyleSheet.create({
  capsule: { flexDirection: 'row', alignSelf: 'flex-start', borderRadius: 22 },
  button: { width: 44, paddingHorizontal: 0, borderRadius: 22, backgroundColor: Colors.blue },
  spent: { backgroundColor: Colors.grayText },
  count: {
    paddingVertical: 0,
    textAlign: 'center',
    fontFamily: Fonts.demiBold,
    fontSize: FontSizes.h18,
    color: Colors.dark,
  },
});
