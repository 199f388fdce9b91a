import { createContext, useContext, type Ref } from 'react';
import type { TextProps as NativeTextProps } from 'react-native';
import { Text as NativeText } from 'react-native';

import { textStyle } from '@/config/theme/textLook';
import { Fonts } from '@/config/theme/Fonts';

export interface TextProps extends NativeTextProps {
  face?: keyof typeof Fonts;
  size?: number;
  color?: string;
  ref?: Ref<NativeText>;
}

const IsInText = createContext(false);

/** The app's text: `regular`, 14 points and `charcoal_grey` unless told otherwise. Within another it looks alike. */
export function Text({ face, size, color, style, ...props }: TextProps) {
  const base = useContext(IsInText) ? null : textStyle;
  return (
    <IsInText value>
      <NativeText
        style={[
          base,
          face && { fontFamily: Fonts[face] },
          size !== undefined && { fontSize: size },
          color !== undefined && { color },
          style,
        ]}
        {...props}
      />
    </IsInText>
  );
}
