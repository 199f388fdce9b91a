import type { StyleProp, ViewStyle } from 'react-native';

import type { IconChoice } from '../icons/Icon';
import { Icon } from '../icons/Icon';
import { iconLabel } from '../icons/iconLabels';
import { Touchable, type TouchableProps } from '../Touchable';

export interface IconButtonProps extends IconChoice {
  onPress?: () => void;
  color?: string;
  size?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What a screen reader says; well-known glyphs have a name of their own. */
  label?: string;
  state?: TouchableProps['state'];
  isRemoval?: TouchableProps['isRemoval'];
}

export function IconButton({ icon, materialIcon, color, size, label, style, ...touch }: IconButtonProps) {
  return (
    <Touchable
      label={label ?? iconLabel(materialIcon ?? icon)}
      style={[
        {
          minWidth: 44,
          minHeight: 44,
          paddingHorizontal: 10,
          alignItems: 'center',
          justifyContent: 'center',
        },
        style,
      ]}
      {...touch}
    >
      <Icon icon={icon} materialIcon={materialIcon} size={size} color={color} />
    </Touchable>
  );
}
