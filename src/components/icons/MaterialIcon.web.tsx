import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { afterPaint } from '@/platform/afterPaint';

import { loadable } from '../loadable';
import type { MaterialIcon as PhoneIcon } from './MaterialIcon';

type Props = ComponentProps<typeof PhoneIcon>;

/** The set names seven thousand glyphs: in the browser the first screen doesn't wait for them. */
const Glyph = loadable<Props>(
  async () => {
    await new Promise<void>(afterPaint);
    return (await import('@expo/vector-icons/MaterialCommunityIcons')).default;
  },
  ({ size }) => <View style={{ width: size, height: size }} />,
);

export const MaterialIcon = (icon: Props) => <Glyph aria-hidden {...icon} />;
