import type { TextProps as NativeTextProps } from 'react-native';
import { Text as NativeText } from 'react-native';

import { textStyle } from './theme/CommonStyles';
import { Fonts } from './theme/Fonts';

export interface TextProps extends NativeTextProps {
  face?: keyof typeof Fonts;
  size?: number;
  color?: string;
}

/** The app's text: `regular`, 14 points and `charcoal_grey` unless told otherwise. */
export function Text({
  face = 'regular',
  size = textStyle.fontSize,
  color = textStyle.color as string,
  style,
  ...props
}: TextProps) {
  return <NativeText style={[{ fontFamily: Fonts[face], fontSize: size, color }, style]} {...props} />;
}
