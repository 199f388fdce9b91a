import type { ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { Pressable } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  /** What a screen reader says, where the children are not text enough. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** Anything that can be pressed: a button to screen readers, and paler under the finger. */
export function Touchable({ label, style, ...props }: TouchableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      // Browsers know the state by these names only, phones by both.
      aria-checked={props.accessibilityState?.checked}
      aria-selected={props.accessibilityState?.selected}
      aria-expanded={props.accessibilityState?.expanded}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
      {...props}
    />
  );
}
