import { StyleSheet, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';

import type { MissingProduct } from './MissingProduct';
import { ShelfPlaces } from './ShelfPlaces';

interface Props {
  line: MissingProduct;
  onRemove: () => void;
}

/** A product of a report that is still being written. */
export function MissingProductLine({ line: { product, unit, description }, onRemove }: Props) {
  const limit = (amount?: number | null) => `${amount ?? 0} ${unit.unit ?? ''}`;
  return (
    <Card>
      <View style={styles.head}>
        <Text face="bold" size={FontSizes.medium} style={styles.sku}>
          {product.erp_sku}
        </Text>
        <RemoveButton name={product.name} onPress={onRemove} />
      </View>
      <Text>{product.name}</Text>
      <Text>{unit.unit}</Text>
      <View style={styles.limits}>
        <DetailText label="Min:" value={limit(unit.min)} />
        <DetailText label="Max:" value={limit(unit.max)} />
      </View>
      <DetailText label="Số lượng vị trí:" value={product.productDisplays?.length ?? 0} />
      <DetailText label="Description:" value={description} />
      <ShelfPlaces places={product.productDisplays} />
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  sku: { flex: 1 },
  limits: { flexDirection: 'row', gap: 32 },
});
