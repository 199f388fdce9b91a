import type { ColorValue } from 'react-native';

import { lineGlyphs, solidGlyphs, type MyIconName } from './glyphs';

export interface GlyphProps {
  name: MyIconName;
  size: number;
  color: ColorValue;
}

interface GlyphPath {
  d: string;
  fill?: string;
  stroke: string;
  strokeWidth: number;
  strokeLinejoin: 'round';
  strokeLinecap?: 'round';
}

/** How a glyph is drawn, on a square of 24. */
export function glyphPath(name: MyIconName, color: ColorValue): GlyphPath {
  const look = { stroke: color as string, strokeLinejoin: 'round' } as const;
  return name in solidGlyphs
    ? { ...look, d: solidGlyphs[name as keyof typeof solidGlyphs], fill: look.stroke, strokeWidth: 1.2 }
    : { ...look, d: lineGlyphs[name as keyof typeof lineGlyphs], strokeWidth: 2, strokeLinecap: 'round' };
}
