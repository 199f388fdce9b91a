import { StyleSheet } from 'react-native';

import { Colors } from './Colors';
import { textLook } from './textLook';
import { Fonts } from './Fonts';
import { searchScreenStyles } from './SlipListStyles';

/** The searches for a driver or an employee. No screen uses it. */
export const ChooseDriverStyles = StyleSheet.create({
  ...searchScreenStyles,
  txt_14_medium_dark: textLook(14, Fonts.medium, Colors.dark),
  txt_14_regular_warmgrey: textLook(14, Fonts.regular, Colors.warm_grey),
  txt_14_medium_blue: textLook(14, Fonts.medium, Colors.blue),
  txt_16_regular_dark: textLook(16, Fonts.regular, Colors.dark),
  txt_16_regular_blue: textLook(16, Fonts.regular, Colors.blue),
  txt_16_medium_darkblue: textLook(16, Fonts.medium, Colors.primaryKeyColor),
  container_drive_select: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    backgroundColor: Colors.white,
  },
  container_avatar: { width: 44, height: 44, borderRadius: 22, borderWidth: 2, borderColor: Colors.blue },
});
