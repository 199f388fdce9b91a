import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { shadow } from '../frame/shadow';
import type { IconButtonProps } from './IconButton';
import { IconButton } from './IconButton';

interface ButtonIconProps extends Omit<IconButtonProps, 'style'> {
  containerStyle?: IconButtonProps['style'];
}

/** An icon on a blue square. No screen uses it. */
export const ButtonIcon = ({ containerStyle, ...button }: ButtonIconProps) => (
  <IconButton
    color={Colors.white}
    style={[
      shadow(3),
      {
        width: 44,
        paddingHorizontal: 0,
        borderRadius: Corners.control,
        backgroundColor: Colors.blue_52_89_151,
      },
      containerStyle,
    ]}
    {...button}
  />
);
