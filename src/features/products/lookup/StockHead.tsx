import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { ImageProgress } from '@/components/media/ImageProgress';
import { largePicture } from '@/components/media/largePicture';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { formatNumber } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import type { ProductStock } from '@/store/stockCount/ProductDetailState';

/** What a product looks like, how long it has been missing, and how much of it a store should have. */
export const StockHead = ({ product }: { product: ProductStock }) => (
  <Card style={styles.card}>
    <ImageProgress
      source={largePicture(product.images)}
      type="order"
      resizeMode="contain"
      style={styles.picture}
    />
    <Text face="demiBold" size={FontSizes.h18} color={Colors.primaryKeyColor} style={styles.sku}>
      {product.erp_sku}
    </Text>
    {product.out_stock_days ? (
      <StatusChip text={`HẾT HÀNG ${product.out_stock_days} ngày`} color={Colors.red2} />
    ) : null}
    <Title numberOfLines={2} style={styles.name}>
      {product.name?.toLocaleUpperCase('vi')}
    </Title>
    <Limits units={product.productVariants ?? []} />
  </Card>
);

/** Those of the first unit that has any. */
function Limits({ units }: { units: NonNullable<ProductStock['productVariants']> }) {
  const limited = units.find(({ min, max }) => min != null || max != null);
  if (!limited) return <Text color={Colors.warm_grey}>Sản phẩm không có min - max</Text>;
  const limit = (name: string, amount: number | null | undefined, color: string) => (
    <View accessible style={styles.limit}>
      <Text color={Colors.warm_grey}>{name}</Text>
      <Text face="bold" size={30} color={color}>
        {amount == null ? '_' : formatNumber(amount)}
      </Text>
      <Text>{limited.unit}</Text>
    </View>
  );
  return (
    <View style={styles.limits}>
      {limit('min', limited.min, Colors.red2)}
      {limit('max', limited.max, Colors.primaryKeyColor)}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 10 },
  picture: { width: 200, height: 200 },
  sku: { letterSpacing: 1.5 },
  name: { textAlign: 'center' },
  limits: { flexDirection: 'row', alignSelf: 'stretch' },
  limit: { flex: 1, alignItems: 'center' },
});
