import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { filterState } from '@/components/buttons/filterState';
import { Colors } from '@/config/theme/Colors';

interface Props {
  isFiltered: boolean;
  onPress: () => void;
}

/** Floats over the foot of a list of slips; filled while a filter is in force. */
export const SlipFilterButton = ({ isFiltered, onPress }: Props) => (
  <View style={styles.place}>
    <Button
      look="compact"
      outlined={!isFiltered}
      color={Colors.blue}
      materialIcon="filter-variant"
      text="Bộ lọc"
      state={filterState(isFiltered)}
      onPress={onPress}
      style={styles.pill}
    />
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 18, alignSelf: 'center' },
  pill: { borderRadius: 22 },
});
