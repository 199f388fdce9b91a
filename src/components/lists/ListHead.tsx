import { StyleSheet, View } from 'react-native';

import { pageInset } from '@/config/theme/Shapes';

import { FilterButton } from '../buttons/FilterButton';
import { Title } from '../Title';

interface Props {
  title: string;
  onFilter: () => void;
  /** Whether a filter is in force. */
  isFiltered: boolean;
}

/** Names a list, and opens its filter. */
export const ListHead = ({ title, onFilter, isFiltered }: Props) => (
  <View style={styles.head}>
    <Title role="heading">{title}</Title>
    <FilterButton onPress={onFilter} isOn={isFiltered} />
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: pageInset,
    paddingTop: 8,
    paddingBottom: 5,
  },
});
