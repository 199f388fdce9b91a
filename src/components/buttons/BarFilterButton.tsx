import { Colors } from '@/config/theme/Colors';

import { filterState } from './filterState';
import { IconButton, type IconButtonProps } from './IconButton';

interface Props extends Pick<IconButtonProps, 'disabled' | 'style' | 'onPress'> {
  /** Whether a filter is in force: without one the glyph is hollow. */
  isOn: boolean;
}

/** Opens a list's filter from the screen's bar. */
export const BarFilterButton = ({ isOn, ...button }: Props) => (
  <IconButton
    {...button}
    materialIcon={isOn ? 'filter' : 'filter-outline'}
    label="Bộ lọc"
    state={filterState(isOn)}
    size={26}
    color={Colors.white}
  />
);
