import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { IconButton } from '../buttons/IconButton';
import { LayerTitle } from '../layers/LayerTitle';

export interface ClosableTitleProps {
  title?: string;
  /** Without it there is no button: something else has to be chosen first. */
  onClose?: () => void;
  /** White on the brand colour. */
  isBranded?: boolean;
  /** The title's, where it is a warning. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The head of a sheet or a dialog, with the button that closes it. */
export const ClosableTitle = ({
  title,
  onClose,
  isBranded = false,
  color = isBranded ? Colors.white : Colors.dark,
  style,
}: ClosableTitleProps) => (
  <View
    style={[
      { flexDirection: 'row', alignItems: 'center' },
      isBranded && { backgroundColor: Colors.primaryKeyColor },
      style,
    ]}
  >
    <LayerTitle color={color} style={{ flex: 1, paddingVertical: 8 }}>
      {title}
    </LayerTitle>
    {onClose ? (
      <IconButton
        materialIcon="close"
        size={28}
        color={isBranded ? Colors.white : Colors.blue}
        onPress={onClose}
      />
    ) : null}
  </View>
);
