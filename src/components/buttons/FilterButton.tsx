import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { shadow } from '../frame/shadow';
import { filterState } from './filterState';
import { IconButton } from './IconButton';

interface Props {
  onPress?: () => void;
  /** Whether a filter is in force: without one it is grey. */
  isOn: boolean;
}

/** Opens a list's filter from beside its search bar. */
export const FilterButton = ({ onPress, isOn }: Props) => (
  <IconButton
    materialIcon="filter-variant"
    state={filterState(isOn)}
    size={30}
    color={isOn ? Colors.blue : Colors.warm_grey}
    onPress={onPress}
    style={[shadow(5), { width: 50, height: 50, borderRadius: Corners.control }]}
  />
);
