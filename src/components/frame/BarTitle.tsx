import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Text, type TextProps } from '../Text';

/** A long title makes its bar higher; without one there is no heading. */
export const BarTitle = ({ style, numberOfLines = 3, ...text }: TextProps) =>
  text.children ? (
    <Text
      accessibilityRole="header"
      face="demiBold"
      size={FontSizes.h18}
      color={Colors.whiteColor}
      numberOfLines={numberOfLines}
      maxFontSizeMultiplier={1.3}
      style={[{ paddingVertical: 6 }, style]}
      {...text}
    />
  ) : null;
