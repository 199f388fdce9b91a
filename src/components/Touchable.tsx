import type { ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { Pressable } from 'react-native';

import { notePress } from '@/platform/screenReader';

import { useIsSlip } from './layers/useIsSlip';
import { useStrayKey } from './useStrayKey';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  /** What a screen reader says, where the children are not text enough. */
  label?: string;
  /** What it adds to that: how things stand now. */
  state?: string;
  /** It takes a line out of a list, and may be the next line's button then. */
  isRemoval?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** Anything that can be pressed: a button to screen readers, and paler under the finger. */
export function Touchable({ label, state, isRemoval = false, style, onPress, ...props }: TouchableProps) {
  const isSlip = useIsSlip(isRemoval);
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
          if (isStrayKey(event) || isSlip(event)) return;
          notePress(event?.currentTarget);
          onPress(event);
        })
      }
    />
  );
}
