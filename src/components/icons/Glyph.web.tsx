import { glyphPath, type GlyphProps } from './glyphPath';

/** A browser draws these by itself, so the first screen needn't wait for the library. */
export const Glyph = ({ name, size, color }: GlyphProps) => (
  <svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <path {...glyphPath(name, color)} />
  </svg>
);
