import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { os } from '@/platform/os';

interface ByPhone<Value> {
  /** An iPhone with a notch. */
  ipX: Value;
  ios: Value;
  android: Value;
}

interface TopSpace {
  marginTop?: number;
  paddingTop?: number;
  height?: number;
}

const notchedSides = [812, 896, 926];
const classicStatusBar = 20;

const isPad = 'isPad' in Platform && Platform.isPad;
const statusBar = () => initialWindowMetrics?.insets.top ?? 0;

function isX() {
  if (os !== 'ios' || isPad || Platform.isTV) return false;
  const { width, height } = Dimensions.get('window');
  return notchedSides.includes(width) || notchedSides.includes(height) || statusBar() > classicStatusBar;
}

function select<Value>({ ipX, ios, android }: ByPhone<Value>): Value {
  if (isX()) return ipX;
  return os === 'ios' ? ios : android;
}

/** Phones whose status bar is taller than their class reckons with get the rest on top. */
function clearOfStatusBar({ marginTop, paddingTop, height }: TopSpace): TopSpace {
  const rest = Math.max(0, statusBar() - (marginTop ?? paddingTop ?? 0));
  return {
    ...(marginTop !== undefined && { marginTop: marginTop + rest }),
    ...(paddingTop !== undefined && { paddingTop: paddingTop + rest }),
    ...(height !== undefined && { height: height + rest }),
  };
}

const topSpace = (byPhone: ByPhone<TopSpace>) => () => clearOfStatusBar(select(byPhone));

/** What a bar leaves free at the top, for views that can't read the safe area with `useInsets`. No screen uses it. */
export const PlatformMetrics = {
  isX,
  select,
  defaultMarginTop: topSpace({ ipX: { marginTop: 44 }, ios: { marginTop: 20 }, android: { marginTop: 0 } }),
  defaultPaddingTop: topSpace({
    ipX: { paddingTop: 44 },
    ios: { paddingTop: 22 },
    android: { paddingTop: 0 },
  }),
  defaultNavBarHeight: () => select({ ipX: { height: 44 }, ios: { height: 44 }, android: { height: 56 } }),
  defaultNavBarStyle: topSpace({
    ipX: { paddingTop: 44, height: 104 },
    ios: { paddingTop: 20, height: 84 },
    android: { paddingTop: 0, height: 56 },
  }),
  defaultCreateExportStyle: topSpace({
    ipX: { paddingTop: 44, height: 104 },
    ios: { paddingTop: 20, height: 84 },
    android: { paddingTop: 0, height: 60 },
  }),
  defaultNavBarExpandStyle: topSpace({
    ipX: { paddingTop: 44 },
    ios: { paddingTop: 20 },
    android: { paddingTop: 0 },
  }),
};
