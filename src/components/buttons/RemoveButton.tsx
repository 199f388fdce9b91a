import { Colors } from '@/config/theme/Colors';

import { IconButton } from './IconButton';

interface Props {
  /** What goes, for those who hear the screen. */
  name: string | null | undefined;
  onPress: () => void;
}

/** Takes a line out of a list that is being put together. */
export const RemoveButton = ({ name, onPress }: Props) => (
  <IconButton
    materialIcon="delete"
    label={`Xoá ${name ?? 'sản phẩm'}`}
    size={24}
    color={Colors.warm_grey}
    onPress={onPress}
  />
);
