import { Colors } from '@/config/theme/Colors';

import { shadow } from '../frame/shadow';
import type { IconButtonProps } from './IconButton';
import { IconButton } from './IconButton';

interface FabProps extends Pick<IconButtonProps, 'onPress' | 'label'> {
  icon: IconButtonProps['materialIcon'];
}

/** The screen's one main action, floating at the bottom right. */
export const Fab = ({ icon, ...button }: FabProps) => (
  <IconButton
    materialIcon={icon}
    size={30}
    color={Colors.white}
    style={[
      shadow(3),
      {
        position: 'absolute',
        right: 10,
        bottom: 10,
        width: 60,
        height: 60,
        borderRadius: 30,
        backgroundColor: Colors.blue,
      },
    ]}
    {...button}
  />
);
