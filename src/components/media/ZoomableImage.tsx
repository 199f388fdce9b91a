import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { EmptyView } from '@/components/states/EmptyView';

import { LoadingRing } from './LoadingRing';

interface Props {
  uri: string;
  width: number;
  height: number;
  /** How far the picture is turned clockwise, in degrees. */
  angle: number;
  /** Told whether the picture is larger than its page, so that a finger moves the picture and not the pages. */
  onZoom: (isZoomed: boolean) => void;
  onSwipeDown: () => void;
}

const LARGEST = 5;
const DOUBLE_TAP = 2.5;

/** One picture that fits its page until two fingers, or a double tap, make it larger. */
export function ZoomableImage({ uri, width, height, angle, onZoom, onSwipeDown }: Props) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(uri ? 'loading' : 'failed');
  const [isZoomed, setIsZoomed] = useState(false);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });

  function tellZoom(zoomed: boolean) {
    setIsZoomed(zoomed);
    onZoom(zoomed);
  }

  const remember = () => {
    'worklet';
    start.set({ scale: scale.get(), x: x.get(), y: y.get() });
  };
  const settle = (target: number) => {
    'worklet';
    const next = target < 1.05 ? 1 : Math.min(target, LARGEST);
    const limit = (size: number, offset: number) => {
      const most = ((next - 1) * size) / 2;
      return Math.min(Math.max(offset, -most), most);
    };
    scale.set(withTiming(next));
    x.set(withTiming(limit(width, x.get())));
    y.set(withTiming(limit(height, y.get())));
    scheduleOnRN(tellZoom, next > 1);
  };

  const pinch = Gesture.Pinch()
    .onStart(remember)
    .onUpdate((event) => scale.set(start.get().scale * event.scale))
    .onEnd(() => settle(scale.get()));

  // An Android's list would take two fingers that part sideways for a swipe before they are a pinch. They are held here
  // as soon as both are down.
  const twoFingers = Gesture.Pan().minPointers(2).minDistance(0);

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => settle(scale.get() > 1 ? 1 : DOUBLE_TAP));

  const moveZoomed = Gesture.Pan()
    .enabled(isZoomed)
    .onStart(remember)
    .onUpdate((event) => {
      x.set(start.get().x + event.translationX);
      y.set(start.get().y + event.translationY);
    })
    .onEnd(() => settle(scale.get()));

  const swipeDown = Gesture.Pan()
    .enabled(!isZoomed)
    .activeOffsetY(20)
    .failOffsetX([-20, 20])
    .onUpdate((event) => y.set(Math.max(0, event.translationY)))
    .onEnd((event) => {
      if (event.translationY > 120) scheduleOnRN(onSwipeDown);
      else y.set(withTiming(0));
    });

  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  // A picture that lies on its side is fitted to the page as it is turned there.
  const isSideways = Math.abs(angle % 180) === 90;
  if (state === 'failed') {
    return (
      <View style={{ width, height }}>
        <EmptyView icon="image-off-outline" text="Không thể hiển thị ảnh" />
      </View>
    );
  }
  return (
    <GestureDetector
      gesture={Gesture.Race(Gesture.Simultaneous(pinch, twoFingers), doubleTap, moveZoomed, swipeDown)}
      touchAction={isZoomed ? 'none' : 'pan-x'}
    >
      <Animated.View style={[styles.page, { width, height }, moved]}>
        <Image
          source={{ uri }}
          contentFit="contain"
          style={[
            isSideways ? { width: height, height: width } : { width, height },
            { transform: [{ rotate: `${angle}deg` }] },
          ]}
          onLoad={() => setState('shown')}
          onError={() => setState('failed')}
        />
        {state === 'loading' && <LoadingRing size={32} />}
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
