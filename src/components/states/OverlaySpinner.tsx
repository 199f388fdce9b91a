import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '../theme/Colors';
import { SpinnerLayer } from './SpinnerLayer';

export const OverlaySpinner = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <SpinnerLayer backgroundColor={Colors.overView} size="small" style={style} />
);
