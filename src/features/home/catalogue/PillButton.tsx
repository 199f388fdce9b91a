import { StyleSheet, View } from 'react-native';

import { shadow } from '@/components/frame/shadow';
import { Icon, type IconChoice } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { Touchable } from '@/components/Touchable';

interface Props extends Pick<IconChoice, 'materialIcon'> {
  text: string;
  /** White on the brand's colour. */
  isFilled?: boolean;
  onPress: () => void;
}

/** A small button beside a title, with a large area to touch. */
export const PillButton = ({ text, materialIcon, isFilled = false, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.area}>
    <View style={[styles.pill, isFilled && styles.filled]}>
      <Icon materialIcon={materialIcon} size={18} color={Colors.dark} />
      <Text color={isFilled ? Colors.white : Colors.dark}>{text}</Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  area: { minHeight: 44, justifyContent: 'center' },
  pill: {
    ...shadow(3),
    minHeight: 28,
    paddingHorizontal: 12,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderRadius: 7,
  },
  filled: { backgroundColor: Colors.primaryKeyColor },
});
