import type { TextStyle } from 'react-native';

import { Colors } from './Colors';
import { Fonts, FontSizes } from './Fonts';

export const textStyle: TextStyle = {
  color: Colors.charcoal_grey,
  fontSize: FontSizes.small,
  fontFamily: Fonts.regular,
};

export const textLook = (fontSize: number, fontFamily: string, color: string): TextStyle => ({
  fontSize,
  fontFamily,
  color,
});
