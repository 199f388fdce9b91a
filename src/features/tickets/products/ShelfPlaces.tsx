import { StyleSheet, View } from 'react-native';

import { TipLabel } from '@/components/details/TipLabel';
import { Text } from '@/components/Text';
import type { FoundProduct } from '@/features/products/shared/findProduct';

/** Where a product stands in the store. The service says nothing of it for the whole chain. */
export const ShelfPlaces = ({ places }: { places: FoundProduct['productDisplays'] }) =>
  places ? (
    <View style={styles.columns}>
      <View style={styles.column}>
        <TipLabel text="Số tầng" tip="Số tầng được tính từ trên xuống!" />
        {places.map(({ shelf_row }, index) => (
          <Text key={index}>{shelf_row || 'Không có'}</Text>
        ))}
      </View>
      <View style={styles.column}>
        <TipLabel text="Vị trí" tip="Vị trí được tính từ trái sang phải !" />
        {places.map(({ shelf_column }, index) => (
          <Text key={index}>{shelf_column || 'Không có'}</Text>
        ))}
      </View>
    </View>
  ) : null;

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1, gap: 6 },
});
