import type { ViewStyle } from 'react-native';

import { Colors } from '@/config/theme/Colors';

export const shadow = (elevation: number): ViewStyle => ({
  backgroundColor: Colors.white,
  boxShadow: elevation
    ? `0 ${0.6 * elevation}px ${1.1 * elevation}px rgba(0, 0, 0, ${0.0015 * elevation + 0.18})`
    : undefined,
});
