import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { Dimensions, StyleSheet, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { os } from '@/platform/os';

import { Colors } from './Colors';
import { Fonts, FontSizes } from './Fonts';
import { textLook } from './textLook';

interface Size {
  width: number;
  height: number;
}

const atStart = Dimensions.get('window');

/** The phone held upright, whichever way it was held at start. */
export const width = Math.min(atStart.width, atStart.height);
export const height = Math.max(atStart.width, atStart.height);
export const widthScreen = atStart.width;

const hasSide = (side: number, size: Size) => size.width === side || size.height === side;

export const isIPhoneXSize = (size: Size) => hasSide(812, size);
export const isIPhoneXrSize = (size: Size) => hasSide(896, size);

/** The first notched iPhones only; `PlatformMetrics.isX` knows them all. */
export function isIphoneX() {
  const size = Dimensions.get('window');
  return os === 'ios' && (isIPhoneXSize(size) || isIPhoneXrSize(size));
}

export const cashTitleStyle: TextStyle = {
  color: Colors.whiteColor,
  fontSize: FontSizes.h18,
  alignSelf: 'center',
  maxWidth: 200,
};
export const titleStyle: TextStyle = { ...cashTitleStyle, fontFamily: Fonts.demiBold };
export const titleStyleNotify: TextStyle = { ...titleStyle, maxWidth: undefined };

export const FlexView = ({ children }: { children?: ReactNode }) => (
  <View style={{ flex: 1, backgroundColor: Colors.white }}>{children}</View>
);

function toolbarTop() {
  const known = os === 'android' ? 0 : isIphoneX() ? 40 : 30;
  return Math.max(known, initialWindowMetrics?.insets.top ?? 0);
}

/** The styles that screens merge into their own. */
export const ApplicationStyles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.f7f7f9 },
  toolbar: {
    width: '100%',
    height: 48 + toolbarTop(),
    paddingTop: toolbarTop(),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.primaryKeyColor,
  },
  viewWrapTitleToolbar: { flex: 5, alignItems: 'center', justifyContent: 'center' },
  titleToolbar: textLook(FontSizes.h18, Fonts.demiBold, Colors.whiteColor),
  viewWrapIcLeft: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  viewWrapIcRight: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icLeft: { width: 23, height: 23, tintColor: Colors.white },
  icRight: { width: 23, height: 23, tintColor: Colors.white },
  textRight: textLook(FontSizes.h18, Fonts.regular, Colors.whiteColor),
  tag_export: { height: 44, margin: 0, padding: 0, backgroundColor: Colors.whiteColor },
  lable_tab: { flex: 1, width: 100, alignItems: 'center', justifyContent: 'center' },
  txt_14_medium_blue: textLook(14, Fonts.medium, Colors.blue),
  txt_14_medium_black: textLook(14, Fonts.medium, Colors.dark),
  txt_14_medium_white: textLook(14, Fonts.medium, Colors.white),
  txt_14_regular_grey: textLook(14, Fonts.regular, Colors.warm_grey),
  txt_14_regular_white: textLook(14, Fonts.regular, Colors.white),
  txt_16_regular_white: textLook(16, Fonts.regular, Colors.white),
  txt_18_demibold_white: textLook(18, Fonts.demiBold, Colors.white),
});
