import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

import { shadow } from '../frame/shadow';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { Touchable, type TouchableProps } from '../Touchable';

interface Props extends Pick<TouchableProps, 'onPress' | 'disabled' | 'style'> {
  value: string;
}

/** Looks like a search field, and opens the search elsewhere. */
export const SearchFieldButton = ({ value, style, ...touch }: Props) => (
  <Touchable {...touch} style={[styles.pill, style]}>
    <Text face="lightItalic" size={FontSizes.medium} color={Colors.silver} style={styles.text}>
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
  text: { flexShrink: 1, paddingVertical: 6 },
});
