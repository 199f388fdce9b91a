import { View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

/** What somebody wrote, or is called, below the name of its field. */
export const Captioned = ({ caption, text }: { caption: string; text?: string | null }) => (
  <View accessible style={{ gap: 2 }}>
    <Text size={FontSizes.small} color={Colors.warm_grey}>
      {caption}
    </Text>
    <Text size={FontSizes.medium} color={Colors.dark}>
      {text}
    </Text>
  </View>
);
