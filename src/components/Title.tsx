import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Text, type TextProps } from './Text';

/** What a record is called, or a part of a page. With `role="heading"` a screen reader can jump to it. */
export const Title = (props: TextProps) => (
  <Text face="demiBold" size={FontSizes.medium} color={Colors.dark} {...props} />
);
