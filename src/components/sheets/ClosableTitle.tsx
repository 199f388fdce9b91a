import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { IconButton } from '../buttons/IconButton';
import { Text } from '../Text';
import { Colors } from '../theme/Colors';
import { FontSizes } from '../theme/Fonts';

interface ClosableTitleProps {
  title?: string;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The head of a sheet or a dialog, with the button that closes it. */
export const ClosableTitle = ({ title, onClose, style }: ClosableTitleProps) => (
  <View style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>
    <Text role="heading" face="demiBold" size={FontSizes.h18} color={Colors.dark} style={{ flex: 1 }}>
      {title}
    </Text>
    <IconButton materialIcon="close" size={28} color={Colors.blue} onPress={onClose} />
  </View>
);
