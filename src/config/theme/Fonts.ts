/** The six faces of the app's typeface. */
export const Fonts = {
  bold: 'Nunito-Bold',
  regular: 'Nunito-Regular',
  medium: 'Nunito-Medium',
  light: 'Nunito-Light',
  demiBold: 'Nunito-DemiBold',
  lightItalic: 'Nunito-LightItalic',
} as const;

export const FontSizes = { micro: 12, small: 14, medium: 16, larg: 24, h17: 17, h18: 18, h20: 20 } as const;
