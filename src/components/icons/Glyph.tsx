import Svg, { Path } from 'react-native-svg';

import { glyphPath, type GlyphProps } from './glyphPath';

export const Glyph = ({ name, size, color }: GlyphProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <Path {...glyphPath(name, color)} />
  </Svg>
);
