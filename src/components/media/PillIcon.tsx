import type { StyleProp, ViewStyle } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/config/theme/Colors';

import { ColorCircleView } from './ColorCircleView';

interface Props {
  width?: number;
  height?: number;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Stands in for a product's picture. */
export const PillIcon = ({ width = 44, height = 44, size = 30, style }: Props) => (
  <ColorCircleView size={width} color={Colors.blackOpacity} style={[{ height, alignSelf: 'center' }, style]}>
    <Icon materialIcon="pill" size={size} color={Colors.blue} />
  </ColorCircleView>
);
