import Animated from 'react-native-reanimated';

import { Colors } from '@/components/theme/Colors';

const turn = { to: { transform: [{ rotate: '360deg' }] } };

/** Turns for as long as a picture loads. */
export const LoadingRing = ({ size = 20, color = Colors.grayIcon as string }) => (
  <Animated.View
    accessibilityRole="progressbar"
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      borderWidth: size / 8,
      borderColor: 'rgba(200, 200, 200, 0.2)',
      borderTopColor: color,
      animationName: turn,
      animationDuration: '900ms',
      animationIterationCount: 'infinite',
      animationTimingFunction: 'linear',
    }}
  />
);
