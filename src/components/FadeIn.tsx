import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { useNativeDriver } from '@/platform/nativeDriver';

interface Props {
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function FadeIn({ delay = 0, style, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, delay, duration: 300, useNativeDriver }).start();
  }, [opacity, delay]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
