import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { shadow } from '../frame/shadow';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { useEditedField } from './useEditedField';

interface SwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  /** What is switched, to a screen reader. */
  label: string;
  /** Writes the label at the other end of the line, and takes a tap on it too. */
  showsLabel?: boolean;
}

/** Turns something on or off at once. */
export function Switch({ value, onValueChange, disabled = false, label, showsLabel = false }: SwitchProps) {
  useEditedField(value);
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityState={{ checked: value, disabled }}
      label={label}
      disabled={disabled}
      onPress={() => onValueChange(!value)}
      style={[styles.row, disabled && styles.disabled]}
    >
      {showsLabel ? (
        <Text size={FontSizes.medium} style={styles.label}>
          {label}
        </Text>
      ) : null}
      <View style={[styles.track, value && styles.on]}>
        <View style={styles.thumb} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  disabled: { opacity: 0.5 },
  label: { flex: 1 },
  track: {
    width: 48,
    height: 28,
    padding: 3,
    borderRadius: 14,
    alignItems: 'flex-start',
    backgroundColor: Colors.silver,
  },
  on: { alignItems: 'flex-end', backgroundColor: Colors.primaryKeyColor },
  thumb: { ...shadow(2), width: 22, height: 22, borderRadius: 11 },
});
