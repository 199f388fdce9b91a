import { Colors } from '@/config/theme/Colors';

import type { SpinnerProps } from './SpinnerLayer';
import { SpinnerLayer } from './SpinnerLayer';

/** Stands for a whole page until its first data are there. */
export const PageSpinner = (spinner: SpinnerProps) => (
  <SpinnerLayer
    backgroundColor={Colors.white}
    color={Colors.primaryKeyColor}
    style={{ position: 'relative', flexGrow: 1 }}
    {...spinner}
  />
);
