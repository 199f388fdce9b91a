import { FlatList, StyleSheet, View } from 'react-native';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

import { ProductPicture } from '../shared/ProductPicture';
import type { StoreWithStock } from './findStores';

interface Props {
  /** Shown while there are any. */
  stores: readonly StoreWithStock[];
  onClose: () => void;
}

/** Who has what the customer needs, and how far away. */
export const StoresSheet = ({ stores, onClose }: Props) => (
  <BottomSheet visible={stores.length > 0} title="Cửa hàng có sản phẩm" height={560} onClose={onClose}>
    <FlatList
      keyboardShouldPersistTaps="handled"
      data={stores}
      keyExtractor={({ store }, index) => String(store?.db_id ?? index)}
      renderItem={({ item }) => <StoreStock {...item} />}
      contentContainerStyle={styles.list}
    />
  </BottomSheet>
);

const StoreStock = ({ store, items, distance }: StoreWithStock) => (
  <View style={styles.store}>
    <Text face="bold" size={FontSizes.medium} color={Colors.dark}>
      {store?.address} ({store?.code}) - Điện thoại: {store?.phone}
    </Text>
    {(items ?? []).map(({ productVariant, stock, safety_stock, safety_stock_unit }, index) => (
      <View key={index} style={styles.line}>
        <ProductPicture images={productVariant?.product?.images} size={40} />
        <View style={styles.texts}>
          <Text face="medium" color={Colors.dark}>
            {productVariant?.product?.name}
          </Text>
          <Text color={Colors.warm_grey}>{productVariant?.sku}</Text>
          <Text>
            Stock: {stock} - Khoảng cách: {distance} m
          </Text>
          <Text>
            Safety Stock: {safety_stock} {safety_stock_unit}
          </Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: pageInset, paddingBottom: 80 },
  store: {
    gap: 10,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: Colors.greyBorder,
  },
  line: { flexDirection: 'row', gap: 12, paddingLeft: 8 },
  texts: { flex: 1, gap: 2 },
});
