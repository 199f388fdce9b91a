import type { LinearGradientProps } from 'expo-linear-gradient';
import { useRef, useState, type ReactNode } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { GradientView } from '../frame/GradientView';
import { shadow } from '../frame/shadow';
import { useIsSlip } from '../layers/useIsSlip';
import { useEditedField } from './useEditedField';

interface SliderProps {
  value: number;
  onValueChange: (value: number) => void;
  minimumValue?: number;
  maximumValue?: number;
  /** The distance between two values; 0 lets the thumb stand anywhere. */
  step?: number;
  disabled?: boolean;
  /** Paints the whole track from its left end to its right one. */
  trackColors?: LinearGradientProps['colors'];
  /** A picture in place of the round thumb. */
  thumb?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** What is set, to a screen reader. */
  label?: string;
}

const thumbSize = 28;
/** How far a finger moves before it drags. */
const slop = 6;
/** So that a browser leaves all other moves to the slider. */
const scrollsUpAndDown: object = { touchAction: 'pan-y' };

/** A value that is chosen by dragging a thumb along a track. */
export function Slider({
  value,
  onValueChange,
  minimumValue = 0,
  maximumValue = 1,
  step = 0,
  disabled = false,
  trackColors,
  thumb,
  style,
  label,
}: SliderProps) {
  useEditedField(value);
  const isSlip = useIsSlip();
  const [width, setWidth] = useState(0);
  const range = maximumValue - minimumValue;
  const inRange = (wanted: number) => Math.min(Math.max(wanted, minimumValue), maximumValue);
  const share = range > 0 ? (inRange(value) - minimumValue) / range : 0;

  const set = (wanted: number) => {
    const stepped = step ? minimumValue + Math.round((wanted - minimumValue) / step) * step : wanted;
    const next = inRange(stepped);
    if (next !== value) onValueChange(next);
  };
  const touch = useRef({ x: 0, y: 0, left: 0, does: 'tap' as 'tap' | 'drag' | 'scroll' });
  const placeAt = (pageX: number) => {
    if (width > thumbSize)
      set(minimumValue + (range * (pageX - touch.current.left - thumbSize / 2)) / (width - thumbSize));
  };

  const begin = ({ nativeEvent: { pageX: x, pageY: y, locationX } }: GestureResponderEvent) => {
    // Only now: on an Android, a finger that has left the slider tells its place in what lies there.
    touch.current = { x, y, left: x - locationX, does: 'tap' };
    // No list on an Android takes the touch as long as the slider has it.
    return true;
  };
  const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const { x, y, does } = touch.current;
    const [across, along] = [Math.abs(pageX - x), Math.abs(pageY - y)];
    if (does === 'tap' && Math.max(across, along) > slop)
      touch.current.does = across > along ? 'drag' : 'scroll';
    if (touch.current.does === 'drag') placeAt(pageX);
  };
  const end = (event: GestureResponderEvent) => {
    if (touch.current.does === 'tap' && !isSlip(event)) placeAt(event.nativeEvent.pageX);
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityState={{ disabled }}
      aria-valuemin={minimumValue}
      aria-valuemax={maximumValue}
      // A phone cuts off the rest of a number.
      aria-valuenow={Math.round(inRange(value))}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        set(value + (nativeEvent.actionName === 'increment' ? 1 : -1) * (step || range / 10))
      }
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      // A touch that goes up or down is taken from the slider, and sets nothing: the page scrolls.
      onMoveShouldSetResponder={() => !disabled && touch.current.does === 'scroll'}
      style={[styles.slider, scrollsUpAndDown, disabled && styles.disabled, style]}
    >
      <View
        onStartShouldSetResponder={() => !disabled}
        onResponderTerminationRequest={() => touch.current.does !== 'drag'}
        onResponderGrant={begin}
        onResponderMove={follow}
        onResponderRelease={end}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.track}>
        {trackColors ? (
          <GradientView colors={trackColors} style={styles.done} />
        ) : (
          <View style={[styles.done, { width: `${share * 100}%` }]} />
        )}
      </View>
      <View style={[styles.place, { left: share * Math.max(0, width - thumbSize) }]}>
        {thumb ?? <View style={styles.thumb} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  track: {
    pointerEvents: 'none',
    height: 4,
    marginHorizontal: thumbSize / 2,
    borderRadius: 2,
    backgroundColor: Colors.greyBorder,
  },
  done: { height: 4, borderRadius: 2, backgroundColor: Colors.primaryKeyColor },
  place: {
    pointerEvents: 'none',
    position: 'absolute',
    width: thumbSize,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  thumb: {
    ...shadow(3),
    width: thumbSize,
    height: thumbSize,
    borderRadius: thumbSize / 2,
    borderWidth: 1,
    borderColor: Colors.greyBorder,
  },
});
