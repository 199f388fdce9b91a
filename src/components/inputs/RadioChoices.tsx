import { Keyboard, StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Text } from '../Text';
import { RadioRow } from './RadioRow';

export interface RadioChoice {
  value: number;
  label: string | null | undefined;
  disabled?: boolean;
}

export interface RadioChoicesProps {
  choices: readonly RadioChoice[];
  value: number | null | undefined;
  onChange: (value: number) => void;
}

/** A few choices below each other, of which one holds. */
export const RadioChoices = ({ choices, value, onChange }: RadioChoicesProps) => (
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
          {label}
        </Text>
      </RadioRow>
    ))}
  </View>
);

const styles = StyleSheet.create({ choices: { paddingLeft: 5 }, label: { flexShrink: 1 } });
