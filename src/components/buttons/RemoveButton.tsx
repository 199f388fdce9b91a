import { Colors } from '@/config/theme/Colors';

import { IconButton, type IconButtonProps } from './IconButton';

interface Props extends Pick<IconButtonProps, 'materialIcon' | 'color'> {
  /** What goes, for those who hear the screen. */
  name: string | null | undefined;
  onPress: () => void;
}

/** Takes a line out of a list that is being put together. */
export const RemoveButton = ({ name, materialIcon = 'delete', color = Colors.warm_grey, onPress }: Props) => (
  <IconButton
    isRemoval
    materialIcon={materialIcon}
    label={`Xoá ${name ?? 'sản phẩm'}`}
    size={24}
    color={color}
    onPress={onPress}
  />
);
