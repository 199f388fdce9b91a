import { Colors } from '@/config/theme/Colors';

import { SpinnerLayer } from './SpinnerLayer';

/** Veils its parent in white while something runs. */
export const LoadingMask = () => (
  <SpinnerLayer backgroundColor="rgba(255, 255, 255, 0.5)" color={Colors.primaryKeyColor} />
);
