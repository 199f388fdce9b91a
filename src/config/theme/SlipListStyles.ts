import { StyleSheet } from 'react-native';

import { Colors } from './Colors';
import { textLook } from './textLook';
import { Fonts, FontSizes } from './Fonts';

export const searchScreenStyles = {
  container: { flex: 1, backgroundColor: Colors.f7f7f9 },
  contain_search: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  right_btn_nb: { height: '100%', justifyContent: 'center', alignItems: 'flex-end' },
  title_nb: { alignSelf: 'center', ...textLook(FontSizes.h18, Fonts.demiBold, Colors.whiteColor) },
  txt_14_regular_white: textLook(14, Fonts.regular, Colors.white),
  txt_14_demibold_dart: textLook(14, Fonts.demiBold, Colors.dark),
  txt_14_regular_blue: textLook(14, Fonts.regular, Colors.blue),
  txt_14_regular_dark: textLook(14, Fonts.regular, Colors.dark),
  txt_14_demibold_dark_blue: textLook(14, Fonts.demiBold, Colors.primaryKeyColor),
} as const;

/** The store searches. No screen uses it. */
export const SlipListStyles = StyleSheet.create(searchScreenStyles);
