import { Icon, type IconChoice } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';

interface Props extends Pick<IconChoice, 'icon'> {
  text: string;
  onPress: () => void;
  /** False greys the tile, and it can't be pressed. */
  visible?: boolean;
  iconSize?: number;
}

/** A large tile: two of them fill a line. No screen uses it. */
export function HomeGridButtonIcon({ icon, text, onPress, visible = true, iconSize = 70 }: Props) {
  const color = visible ? Colors.primaryKeyColor : Colors.greyBorder;
  return (
    <Touchable
      disabled={!visible}
      onPress={onPress}
      style={{ width: '50%', minHeight: 120, alignItems: 'center', justifyContent: 'center', gap: 4 }}
    >
      <Icon icon={icon} size={iconSize} color={color} />
      <Text color={color}>{text}</Text>
    </Touchable>
  );
}
