import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { shadow } from '../frame/shadow';
import { IconButton } from './IconButton';

/** Opens a list's filter from beside its search bar. */
export const FilterButton = ({ onPress }: { onPress?: () => void }) => (
  <IconButton
    materialIcon="filter-variant"
    size={30}
    color={Colors.blue}
    onPress={onPress}
    style={[shadow(5), { width: 50, height: 50, borderRadius: Corners.control }]}
  />
);
