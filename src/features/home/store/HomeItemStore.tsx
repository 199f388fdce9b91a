import { StyleSheet, View } from 'react-native';

import { storePlace } from '@/components/stores/StoreListItem';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { FontSizes } from '@/components/theme/Fonts';
import { Touchable } from '@/components/Touchable';
import type { StoreRecord } from '@/store/user/Employee';

interface Props {
  item: StoreRecord;
  index: number;
  isSelected: boolean;
  onPress: (index: number) => void;
}

export const HomeItemStore = ({ item, index, isSelected, onPress }: Props) => (
  <Touchable
    onPress={() => onPress(index)}
    accessibilityRole="radio"
    accessibilityState={{ checked: isSelected }}
    aria-checked={isSelected}
    style={styles.row}
  >
    <View style={[styles.ring, isSelected && styles.selected]}>
      {isSelected ? <View style={styles.dot} /> : null}
    </View>
    <View style={styles.texts}>
      <Text face="demiBold" size={FontSizes.h18} color={Colors.dark}>
        {item.code}
      </Text>
      <Text color={Colors.warm_grey}>{storePlace({ address: item.name, district: item.district })}</Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
  },
  ring: {
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: Colors.warm_grey,
  },
  selected: { borderColor: Colors.blue },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.blue },
  texts: { flex: 1, gap: 2 },
});
