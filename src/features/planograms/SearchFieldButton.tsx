import { StyleSheet } from 'react-native';

import { shadow } from '@/components/frame/shadow';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

/** Looks like a search field, and opens the search elsewhere. */
export const SearchFieldButton = ({ value, onPress }: { value: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.pill}>
    <Text face="lightItalic" size={FontSizes.medium} color={Colors.silver}>
      {value}
    </Text>
    <Icon materialIcon="magnify" size={30} color={Colors.silver} />
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    ...shadow(5),
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: pageInset,
    marginBottom: 6,
    paddingHorizontal: 18,
    borderRadius: 25,
  },
});
