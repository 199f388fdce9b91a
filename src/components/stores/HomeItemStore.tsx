import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import type { StoreRecord } from '@/store/user/Employee';

import { RadioRow } from '../inputs/RadioRow';
import { Text } from '../Text';
import { Title } from '../Title';
import { storePlace } from './StoreListItem';

interface Props {
  item: StoreRecord;
  index: number;
  isSelected: boolean;
  onPress: (index: number) => void;
}

export const HomeItemStore = ({ item, index, isSelected, onPress }: Props) => (
  <RadioRow value={isSelected} outerCircleSize={24} style={styles.row} onPress={() => onPress(index)}>
    <View style={styles.texts}>
      <Title size={FontSizes.h18}>{item.code}</Title>
      <Text color={Colors.warm_grey}>{storePlace({ address: item.name, district: item.district })}</Text>
    </View>
  </RadioRow>
);

const styles = StyleSheet.create({
  row: { minHeight: 64, gap: 14 },
  texts: { flex: 1, gap: 2 },
});
