import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { Touchable, type TouchableProps } from '../Touchable';

/** One record that a search has found, to be chosen by a touch. */
export const SearchRow = (row: Omit<TouchableProps, 'style'>) => <Touchable {...row} style={styles.row} />;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: pageInset,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: Colors.greyBorder,
  },
});
