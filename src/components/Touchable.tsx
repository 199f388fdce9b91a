import type { ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { Pressable } from 'react-native';

import { notePress } from '@/platform/screenReader';

import { useReadTap } from './layers/useReadTap';
import { useStrayKey } from './useStrayKey';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  /** What a screen reader says, where the children are not text enough. */
  label?: string;
  /** What it adds to that: how things stand now. */
  state?: string;
  /** It takes something out of a row, and the next one comes to lie there: a second tap isn't meant for that. */
  isRemoval?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** Anything that can be pressed: a button to screen readers, and paler under the finger. */
export function Touchable({ label, state, isRemoval = false, style, onPress, ...props }: TouchableProps) {
  const readTap = useReadTap();
  const isStrayKey = useStrayKey();
  const isButton = (props.accessibilityRole ?? 'button') === 'button';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      // Browsers know the state by these names only, phones by both.
      aria-checked={props.accessibilityState?.checked}
      aria-selected={isButton ? undefined : props.accessibilityState?.selected}
      {...(isButton && { 'aria-pressed': props.accessibilityState?.selected ?? (state ? true : undefined) })}
      accessibilityValue={state ? { text: state } : undefined}
      aria-expanded={props.accessibilityState?.expanded}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
      {...props}
      onPress={
        onPress &&
        ((event) => {
          const { isSecond, isEcho } = readTap(event);
          if (isEcho || (isRemoval && isSecond) || isStrayKey(event)) return;
          notePress(event?.currentTarget);
          onPress(event);
        })
      }
    />
  );
}
