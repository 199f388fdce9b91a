import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Card } from '@/components/Card';
import { TipLabel } from '@/components/details/TipLabel';
import { ImageProgress } from '@/components/media/ImageProgress';
import { largePicture } from '@/components/media/largePicture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';
import { openAddress } from '@/platform/openAddress';
import type { StoreRecord } from '@/store/user/Employee';

import type { StoreProduct } from './StoreProduct';

export interface PlacedProduct {
  product: StoreProduct;
  /** The employee's, when the product was looked up. */
  store: StoreRecord | null;
}

/** What a product looks like, and where it lies in a store. */
export function ProductPlaceCard({ product, store }: PlacedProduct) {
  const width = Math.max(140, ((useWindowDimensions().width - 40) / 12) * 5);
  return (
    <Card style={styles.card}>
      <View>
        <View style={[styles.frame, { width, height: (width * 4) / 3 }]}>
          <ImageProgress
            source={largePicture(product.images)}
            type="order"
            resizeMode="contain"
            style={styles.picture}
          />
          <LinearGradient colors={[Colors.transparent, 'rgba(0, 0, 0, 0.7)']} style={styles.band}>
            <Text face="demiBold" size={FontSizes.h18} color={Colors.white} selectable>
              {product.erp_sku}
            </Text>
          </LinearGradient>
        </View>
        <Text color={Colors.warm_grey} style={styles.store}>
          {store?.code}
        </Text>
      </View>
      <View style={styles.place}>
        <PlaceTitle place={product.productDisplay} />
        <View style={styles.rule} />
        <Place product={product} />
      </View>
    </Card>
  );
}

/** Opens the drawing of the rack, where there is one. */
function PlaceTitle({ place }: { place: StoreProduct['productDisplay'] }) {
  const file = place?.pog_file;
  const title = (
    <Text face="demiBold" size={FontSizes.medium} color={file ? Colors.blue : Colors.dark}>
      Vị trí sản phẩm{place?.pog_code ? ` (${place.pog_code})` : ''}
    </Text>
  );
  return file ? (
    <Touchable accessibilityRole="link" onPress={() => openAddress(file)} style={styles.link}>
      {title}
    </Touchable>
  ) : (
    title
  );
}

function Place({
  product: { productDisplay: place, warehouse_location_code: room },
}: {
  product: StoreProduct;
}) {
  if (room === 'null' || room === '') return <Text size={FontSizes.medium}>Không xác định</Text>;
  if (room !== null) return <PlaceLine label={<Text face="demiBold">Vị trí</Text>} value={room} />;
  return (
    <>
      <PlaceLine
        label={<TipLabel text="Số tầng" tip="Số tầng được tính từ trên xuống!" />}
        value={place?.shelf_row || 'Không có'}
      />
      <PlaceLine
        label={<TipLabel text="Vị trí" tip="Vị trí được tính từ trái sang phải !" />}
        value={place?.shelf_column || 'Không có'}
      />
      <PlaceLine label={<Text face="demiBold">SL trưng bày</Text>} value={place?.facing || 'Không có'} />
    </>
  );
}

const PlaceLine = ({ label, value }: { label: ReactNode; value?: string | number }) => (
  <View style={styles.line}>
    <View style={styles.label}>{label}</View>
    <Text face="bold" size={FontSizes.h18} color={Colors.dark} style={styles.value}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16 },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: Corners.control,
    borderWidth: 1,
    borderColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
  picture: { width: '90%', height: '90%' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 44,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 6,
  },
  store: { marginTop: 6, textAlign: 'center' },
  place: { flex: 1 },
  link: { minHeight: 44, justifyContent: 'center' },
  rule: { width: 50, height: 3, marginVertical: 8, backgroundColor: Colors.blue },
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexGrow: 1, flexShrink: 1 },
  value: { flexShrink: 1, textAlign: 'right' },
});
