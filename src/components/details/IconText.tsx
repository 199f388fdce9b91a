import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import type { IconChoice } from '../icons/Icon';
import { Icon } from '../icons/Icon';
import type { TextProps } from '../Text';
import { Text } from '../Text';
import { roundedValue } from '../utils/numbers';

interface IconTextProps extends IconChoice, Pick<TextProps, 'face' | 'size' | 'color' | 'numberOfLines'> {
  text?: string | number | null;
  /** The glyph's own colour, where it isn't the text's. */
  iconColor?: string;
}

/** A line of a card that its glyph explains, with nothing where there is no text. */
export const IconText = ({
  icon,
  materialIcon,
  text,
  color = Colors.charcoal_grey,
  iconColor = color,
  ...look
}: IconTextProps) =>
  text == null || text === '' ? null : (
    <View style={{ maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 }}>
      <Icon icon={icon} materialIcon={materialIcon} size={16} color={iconColor} />
      <Text color={color} style={{ flexShrink: 1 }} {...look}>
        {roundedValue(text)}
      </Text>
    </View>
  );
