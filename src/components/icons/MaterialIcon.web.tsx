import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { loadable } from '../loadable';

/** The set names seven thousand glyphs: in the browser the first screen doesn't wait for them. */
export const MaterialIcon = loadable<ComponentProps<typeof MaterialCommunityIcons>>(
  async () => (await import('@expo/vector-icons/MaterialCommunityIcons')).default,
  ({ size }) => <View style={{ width: size, height: size }} />,
);
