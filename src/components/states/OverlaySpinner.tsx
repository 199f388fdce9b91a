import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { SpinnerLayer } from './SpinnerLayer';

/** A small spinner over what lies below it. No screen uses it. */
export const OverlaySpinner = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <SpinnerLayer backgroundColor={Colors.overView} color={Colors.white} size="small" style={style} />
);
