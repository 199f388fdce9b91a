import type { ViewStyle } from 'react-native';

import { os } from '@/platform/os';
import { Colors } from '@/config/theme/Colors';

/** The shadow under something raised by `elevation`. What is raised is white unless its own style says otherwise. */
export function shadow(elevation: number): ViewStyle {
  if (os === 'android') return { elevation, backgroundColor: Colors.white };
  if (!elevation) return {};
  return {
    backgroundColor: Colors.white,
    shadowOpacity: 0.0015 * elevation + 0.18,
    shadowRadius: 0.54 * elevation,
    shadowOffset: { width: 0, height: 0.6 * elevation },
  };
}
