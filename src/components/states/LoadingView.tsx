import { Colors } from '@/config/theme/Colors';

import type { SpinnerProps } from './SpinnerLayer';
import { SpinnerLayer } from './SpinnerLayer';

/** Dims its parent while something runs. */
export const LoadingView = (spinner: SpinnerProps) => (
  <SpinnerLayer backgroundColor="#00000099" color={Colors.white} {...spinner} />
);
