import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Colors } from '@/config/theme/Colors';
import { Touchable } from '../Touchable';
import type { MyIconName } from './glyphs';
import { lineGlyphs, solidGlyphs } from './glyphs';
import { iconLabel } from './iconLabels';

export interface MyIconProps {
  name: MyIconName;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  label?: string;
}

/** One glyph of the app's own set. */
export function MyIcon({
  name,
  size = 20,
  color = Colors.charcoal_grey,
  style,
  onPress,
  label,
}: MyIconProps) {
  const glyph = (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      {name in solidGlyphs ? (
        <Path
          d={solidGlyphs[name as keyof typeof solidGlyphs]}
          fill={color}
          stroke={color}
          strokeWidth={1.2}
          strokeLinejoin="round"
        />
      ) : (
        <Path
          d={lineGlyphs[name as keyof typeof lineGlyphs]}
          stroke={color}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
  if (!onPress) return <View style={style}>{glyph}</View>;
  return (
    <Touchable onPress={onPress} label={label ?? iconLabel(name)} hitSlop={12} style={style}>
      {glyph}
    </Touchable>
  );
}
