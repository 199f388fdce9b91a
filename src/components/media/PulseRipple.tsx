import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { ColorCircleView } from './ColorCircleView';

interface Props {
  color: string;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** A dot from which rings go out, like a radar's. */
export function PulseRipple({ color, size, style }: Props) {
  const scale = useSharedValue(0.01);
  const opacity = useSharedValue(0.8);
  const rings = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }],
  }));

  useEffect(() => {
    const pulse = setInterval(() => {
      scale.set(withTiming(1, { duration: 1000, easing: Easing.bezier(0, 0, 0.2, 1) }));
      opacity.set(
        withTiming(0, undefined, (hasFinished) => {
          if (!hasFinished) return;
          scale.set(0.01);
          opacity.set(0.8);
        }),
      );
    }, 600);
    return () => {
      clearInterval(pulse);
      cancelAnimation(scale);
      cancelAnimation(opacity);
    };
  }, [scale, opacity]);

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
