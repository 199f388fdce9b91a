import type { Text as NativeText } from 'react-native';

import { FontSizes } from '@/config/theme/Fonts';

import { Text, type TextProps } from '../Text';
import { useOpeningFocus } from './useOpeningFocus';

/** Names a sheet or a dialog. Screen readers go on from here when it opens. */
export const LayerTitle = (props: TextProps) => (
  <Text
    ref={useOpeningFocus<NativeText>()}
    accessible
    role="heading"
    face="demiBold"
    size={FontSizes.h18}
    {...props}
  />
);
