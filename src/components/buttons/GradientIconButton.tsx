import { Colors } from '@/config/theme/Colors';

import type { MyIconName } from '../icons/glyphs';
import type { IconButtonProps } from './IconButton';
import { IconButton } from './IconButton';

interface GradientIconButtonProps extends Pick<IconButtonProps, 'onPress' | 'style' | 'disabled' | 'label'> {
  icon: MyIconName;
  iconColor?: string;
  /** False greys the button, and it can't be pressed. */
  visible?: boolean;
}

/** A round button in the brand colour: the "yes" and "no" under a dialog. */
export const GradientIconButton = ({
  iconColor = Colors.white,
  visible = true,
  disabled,
  style,
  ...button
}: GradientIconButtonProps) => (
  <IconButton
    color={iconColor}
    disabled={disabled || !visible}
    style={[
      {
        width: 50,
        height: 50,
        borderRadius: 25,
        backgroundColor: visible ? Colors.primaryKeyColor : Colors.gray,
      },
      style,
    ]}
    {...button}
  />
);
