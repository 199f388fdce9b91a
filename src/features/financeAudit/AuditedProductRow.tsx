import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { FallbackImage } from '@/components/media/FallbackImage';
import { PillIcon } from '@/components/media/PillIcon';
import { Text } from '@/components/Text';
import { TYPE_STATUS_PRODUCT } from '@/config/financeAuditStatus';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { AuditedProduct } from './AuditedProduct';
import { pictureOf } from './pictureOf';
import { upTo } from './upTo';

interface Props {
  product: AuditedProduct;
  onPress: () => void;
}

const { NEED_CHECK, CHECKED } = TYPE_STATUS_PRODUCT;
const skuColors: Record<number, string> = { [NEED_CHECK]: Colors.red, [CHECKED]: Colors.green_25_172_0 };

/** A product of a region: how many of its first four units were counted, and whether it has to be counted again. */
export const AuditedProductRow = ({ product, onPress }: Props) => (
  <Card onPress={onPress}>
    <View style={styles.head}>
      <FallbackImage source={pictureOf(product.image, '_s')} defaultView={<PillIcon />} />
      <View style={styles.texts}>
        <Text
          face="demiBold"
          size={FontSizes.medium}
          color={skuColors[product.status ?? 0] ?? Colors.charcoal_grey}
          numberOfLines={1}
        >
          {product.erp_sku}
        </Text>
        <Text color={Colors.warm_grey} numberOfLines={1}>
          {product.erp_name}
        </Text>
      </View>
    </View>
    <View style={styles.units}>
      {product.count_quantity?.slice(0, 4).map(({ unit, quantity }, index) => (
        <View key={index} style={[styles.unit, index > 0 && styles.next]}>
          <Text face="demiBold" color={Colors.dark}>
            {upTo(99, quantity)}
            <Text size={FontSizes.micro} color={Colors.warm_grey}>
              {' '}
              /{unit}
            </Text>
          </Text>
        </View>
      ))}
    </View>
    {product.status === NEED_CHECK ? (
      <Text color={Colors.red} numberOfLines={1}>
        {product.note_check}
      </Text>
    ) : null}
    {product.status === CHECKED ? <Text color={Colors.green_25_172_0}>Đã sửa</Text> : null}
  </Card>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  units: { flexDirection: 'row' },
  unit: { width: '25%' },
  next: { paddingLeft: 8, borderLeftWidth: 1, borderLeftColor: Colors.greyBorder },
});
