import { Dimensions } from 'react-native';

import { os } from '@/platform/os';

const { width, height } = Dimensions.get('window');

/** The window as it was at start. What must follow a turned phone reads `useWindowDimensions`. No screen uses it. */
export const WindowMetrics = {
  sizeWidth: width / 100,
  sizeHeight: height / 100,
  screenWidth: width,
  screenHeight: height,
  aspectRatio: width / height,
  navHeight: os === 'ios' ? 70 : 40,
};
