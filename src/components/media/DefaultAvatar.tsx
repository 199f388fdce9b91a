import type { StyleProp, ViewStyle } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/config/theme/Colors';

import { ColorCircleView } from './ColorCircleView';

interface Props {
  width?: number;
  height?: number;
  size?: number;
  colorIcon?: string;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands in for a person's photo. */
export const DefaultAvatar = ({
  width = 48,
  height = 48,
  size = 30,
  colorIcon = Colors.whiteColor,
  borderColor = Colors.primaryKeyColor,
  style,
}: Props) => (
  <ColorCircleView
    size={width}
    color={Colors.primaryKeyColor}
    style={[{ height, borderWidth: 1, borderColor }, style]}
  >
    <Icon materialIcon="account" size={size} color={colorIcon} />
  </ColorCircleView>
);
