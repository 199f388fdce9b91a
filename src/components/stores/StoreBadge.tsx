import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Icon } from '../icons/Icon';
import { ColorCircleView } from '../media/ColorCircleView';

/** The round picture that stands for a store. */
export const StoreBadge = ({ size = 50, style }: { size?: number; style?: StyleProp<ViewStyle> }) => (
  <ColorCircleView size={size} color="rgba(50, 104, 173, 0.5)" style={style}>
    <ColorCircleView size={size * 0.9} color={Colors.primaryKeyColor}>
      <Icon materialIcon="storefront-outline" size={size * 0.52} color={Colors.white} />
    </ColorCircleView>
  </ColorCircleView>
);
