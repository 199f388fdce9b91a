import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { useNativeDriver } from '@/platform/nativeDriver';

/** Turns for as long as a picture loads. */
export function LoadingRing({ size = 20, color = Colors.grayIcon as string }) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 900,
        easing: Easing.linear,
        useNativeDriver,
        isInteraction: false,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);

  return (
    <Animated.View
      accessibilityRole="progressbar"
      accessibilityLabel="Đang tải"
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: size / 8,
        borderColor: 'rgba(200, 200, 200, 0.2)',
        borderTopColor: color,
        transform: [{ rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }],
      }}
    />
  );
}
