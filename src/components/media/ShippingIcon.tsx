import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/config/theme/Colors';

interface Props {
  nameIcon?: ComponentProps<typeof MaterialIcons>['name'];
  sizeIcon?: number;
  colorIcon?: string;
  style?: StyleProp<ViewStyle>;
}

export const ShippingIcon = ({
  nameIcon = 'local-shipping',
  sizeIcon = 30,
  colorIcon = Colors.whiteColor,
  style,
}: Props) => (
  <View style={[{ alignItems: 'center', justifyContent: 'center' }, style]}>
    <MaterialIcons aria-hidden name={nameIcon} size={sizeIcon} color={colorIcon} />
  </View>
);
