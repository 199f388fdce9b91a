import type { ViewProps } from 'react-native';
import { View } from 'react-native';

import { shadow } from './shadow';

interface ElevatedViewProps extends ViewProps {
  elevation?: number;
}

export function ElevatedView({ elevation = 0, style, ...props }: ElevatedViewProps) {
  return <View style={[shadow(elevation), style]} {...props} />;
}
