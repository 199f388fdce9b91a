import { Keyboard, StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Text } from '../Text';
import { RadioRow } from './RadioRow';

export interface RadioChoice<Value> {
  value: Value;
  label: string | null | undefined;
  disabled?: boolean;
}

export interface RadioChoicesProps<Value> {
  choices: readonly RadioChoice<Value>[];
  value: Value | null | undefined;
  onChange: (value: Value) => void;
}

/** A few choices below each other, of which one holds. */
export const RadioChoices = <Value extends string | number>({
  choices,
  value,
  onChange,
}: RadioChoicesProps<Value>) => (
  <View accessibilityRole="radiogroup" style={styles.choices}>
    {choices.map(({ value: own, label, disabled = false }) => (
      <RadioRow
        key={own}
        value={own === value}
        disabled={disabled}
        onPress={() => {
          Keyboard.dismiss();
          onChange(own);
        }}
      >
        <Text
          face="medium"
          size={FontSizes.medium}
          color={disabled ? Colors.grayText : own === value ? Colors.primaryKeyColor : undefined}
          style={styles.label}
        >
          {label || 'Chưa có tên'}
        </Text>
      </RadioRow>
    ))}
  </View>
);

const styles = StyleSheet.create({ choices: { paddingLeft: 5 }, label: { flexShrink: 1 } });
