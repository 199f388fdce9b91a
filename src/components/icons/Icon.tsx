import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';

import { Colors } from '@/config/theme/Colors';

import type { MyIconName } from './glyphs';
import { MaterialIcon } from './MaterialIcon';
import { MyIcon } from './MyIcon';

export type MaterialIconName = ComponentProps<typeof MaterialCommunityIcons>['name'];

export interface IconChoice {
  /** A glyph of the app's own set. */
  icon?: MyIconName;
  /** A glyph of the Material Community set, drawn instead of `icon`. */
  materialIcon?: MaterialIconName;
}

interface IconProps extends IconChoice {
  /** What the glyph says, where no text does. */
  label?: string;
  size?: number;
  color?: string;
}

export function Icon({ icon, materialIcon, size = 20, color = Colors.charcoal_grey, label }: IconProps) {
  const meaning = label && ({ 'aria-hidden': false, role: 'img', 'aria-label': label } as const);
  if (materialIcon) return <MaterialIcon name={materialIcon} size={size} color={color} {...meaning} />;
  return icon ? <MyIcon name={icon} size={size} color={color} label={label} /> : null;
}
