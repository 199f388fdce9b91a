import { use, type ReactNode, type Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { Pressable } from 'react-native';

import { notePress } from '@/platform/screenReader';
import { isEchoOfAlert } from '@/platform/systemAlert';

import { CoverContext } from './layers/Coverable';
import { firstTapAt } from './layers/firstTapAt';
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
  const isCovered = use(CoverContext);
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
          const { pageX, pageY } = event?.nativeEvent ?? {};
          const firstTap = event?.nativeEvent && firstTapAt(event);
          // A keyboard's keys may still be on a button that something lies over.
          // Nor did a second tap on a dialog's button mean what lay below it.
          if (isCovered(firstTap) || ((pageX || pageY) && isEchoOfAlert(firstTap)) || isStrayKey(event))
            return;
          if (isRemoval && firstTap) return;
          notePress(event?.currentTarget);
          onPress(event);
        })
      }
    />
  );
}
