import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { shadow } from '../frame/shadow';
import { IconButton } from './IconButton';

interface Props {
  onPress?: () => void;
  /** False greys it, where the list says in this way that no filter is in force. */
  isOn?: boolean;
}

/** Opens a list's filter from beside its search bar. */
export const FilterButton = ({ onPress, isOn = true }: Props) => (
  <IconButton
    materialIcon="filter-variant"
    size={30}
    color={isOn ? Colors.blue : Colors.warm_grey}
    onPress={onPress}
    style={[shadow(5), { width: 50, height: 50, borderRadius: Corners.control }]}
  />
);
