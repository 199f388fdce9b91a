import { MyIcon } from '../icons/MyIcon';
import { Colors } from '@/config/theme/Colors';
import { Touchable } from '../Touchable';

interface CheckBoxProps {
  value: boolean;
  /** Called at every tap; the caller keeps the value. */
  onValueChange?: () => void;
  /** False greys the box, and it can't be ticked. */
  visible?: boolean;
  /** What is ticked, to a screen reader. */
  label: string;
}

export const CheckBox = ({ value, onValueChange, visible = true, label }: CheckBoxProps) => (
  <Touchable
    accessibilityRole="checkbox"
    accessibilityState={{ checked: value, disabled: !visible }}
    label={label}
    disabled={!visible}
    onPress={onValueChange}
    style={{ width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }}
  >
    <MyIcon
      name={value ? 'checkbox-checked' : 'checkbox-unchecked'}
      color={visible ? 'gray' : Colors.greyBorder}
    />
  </Touchable>
);
