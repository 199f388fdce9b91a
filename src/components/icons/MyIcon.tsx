import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Touchable } from '../Touchable';
import type { MyIconName } from './glyphs';
import { Glyph } from './Glyph';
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
  const glyph = <Glyph name={name} size={size} color={color} />;
  if (!onPress)
    return (
      <View style={style} {...(label && { accessible: true, role: 'img', 'aria-label': label })}>
        {glyph}
      </View>
    );
  return (
    <Touchable onPress={onPress} label={label ?? iconLabel(name)} hitSlop={12} style={style}>
      {glyph}
    </Touchable>
  );
}
