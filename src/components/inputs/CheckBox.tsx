import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { MyIcon } from '../icons/MyIcon';
import { RoundTick } from '../icons/RoundTick';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { useEditedField } from './useEditedField';

interface CheckBoxProps {
  value: boolean;
  /** Called at every tap; the caller keeps the value. */
  onValueChange?: () => void;
  /** False greys the box, and it can't be ticked. */
  visible?: boolean;
  /** What is ticked, to a screen reader. */
  label: string;
  /** Writes the label beside the box, and takes a tap on it too. */
  showsLabel?: boolean;
  /** A round blue tick, as in the pickers, for the records of a list. */
  isRound?: boolean;
}

export function CheckBox({
  value,
  onValueChange,
  visible = true,
  label,
  showsLabel = false,
  isRound = false,
}: CheckBoxProps) {
  useEditedField(value);
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: value, disabled: !visible }}
      label={label}
      disabled={!visible}
      onPress={onValueChange}
      style={showsLabel ? styles.row : styles.box}
    >
      {isRound ? (
        <RoundTick isTicked={value} />
      ) : (
        <MyIcon
          name={value ? 'checkbox-checked' : 'checkbox-unchecked'}
          color={visible ? 'gray' : Colors.greyBorder}
        />
      )}
      {showsLabel ? (
        <Text size={FontSizes.medium} color={visible ? undefined : Colors.warm_grey} style={styles.label}>
          {label}
        </Text>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  label: { flexShrink: 1 },
});
