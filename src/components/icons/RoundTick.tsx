import { Colors } from '@/config/theme/Colors';

import { Icon } from './Icon';

/** Shows whether one of several records is chosen. */
export const RoundTick = ({ isTicked }: { isTicked: boolean }) => (
  <Icon
    materialIcon={isTicked ? 'check-circle' : 'circle-outline'}
    size={24}
    color={isTicked ? Colors.blue : Colors.silver}
  />
);
