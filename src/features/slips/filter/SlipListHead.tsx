import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { filterState } from '@/components/buttons/filterState';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

interface Props {
  /** How many slips there are, where the service says it. */
  count?: number | null;
  isFiltered: boolean;
  onFilter: () => void;
}

/** Stands above a list of slips. Its filter button is filled while a filter is in force. */
export const SlipListHead = ({ count, isFiltered, onFilter }: Props) => (
  <View style={styles.head}>
    <Text color={Colors.warm_grey}>{count == null ? '' : `${count} phiếu`}</Text>
    <Button
      look="compact"
      outlined={!isFiltered}
      color={Colors.blue}
      materialIcon="filter-variant"
      text="Bộ lọc"
      state={filterState(isFiltered)}
      onPress={onFilter}
    />
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: pageInset,
    paddingTop: 8,
  },
});
