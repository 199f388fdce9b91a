import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { shadow } from './frame/shadow';
import { Touchable } from './Touchable';

interface CardProps {
  onPress?: () => void;
  /** What a screen reader says of a card that can be pressed; its texts, unless told otherwise. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const look = { ...shadow(2), marginHorizontal: 16, marginBottom: 12, padding: 16, gap: 6, borderRadius: 8 };

/** One record of a list, or one subject of a page. */
export const Card = ({ onPress, label, style, children }: CardProps) =>
  onPress ? (
    <Touchable onPress={onPress} label={label} style={[look, style]}>
      {children}
    </Touchable>
  ) : (
    <View style={[look, style]}>{children}</View>
  );
