import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

/** The frame of a small picture that nobody has. */
export const NoPicture = ({ text, style }: { text?: string; style?: ViewStyle }) => (
  <View style={[styles.frame, style]}>
    <Icon materialIcon="image-outline" size={32} color={Colors.warm_grey} />
    {text ? (
      <Text size={FontSizes.micro} color={Colors.warm_grey}>
        {text}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.greyBorder,
    borderRadius: Corners.control,
  },
});
