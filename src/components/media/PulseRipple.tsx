import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useNativeDriver } from '@/platform/nativeDriver';

import { ColorCircleView } from './ColorCircleView';

interface Props {
  color: string;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** A dot from which rings go out, like a radar's. */
export function PulseRipple({ color, size, style }: Props) {
  const [scale] = useState(() => new Animated.Value(0.01));
  useEffect(() => {
    const easing = Easing.bezier(0, 0, 0.2, 1);
    const pulse = Animated.loop(
      Animated.timing(scale, {
        toValue: 1,
        duration: 1000,
        easing,
        useNativeDriver,
        // Lists draw their further rows only when no interaction is under way, and this one never ends.
        isInteraction: false,
      }),
    );
    pulse.start();
    return () => pulse.stop();
  }, [scale]);

  const rings = {
    transform: [{ scale }],
    opacity: scale.interpolate({ inputRange: [0, 1], outputRange: [0.8, 0] }),
  };
  return (
    <View style={[styles.place, { width: 2 * size, height: 2 * size }, style]}>
      {[3 * size, 5 * size].map((diameter) => (
        <Animated.View
          key={diameter}
          style={[
            styles.ring,
            { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor: color },
            rings,
          ]}
        />
      ))}
      <ColorCircleView size={size} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { margin: 5, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute' },
});
