import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';

/** The glyphs are letters of a font, which mean nothing to a screen reader. */
export const MaterialIcon = (icon: ComponentProps<typeof MaterialCommunityIcons>) => (
  <MaterialCommunityIcons aria-hidden {...icon} />
);
