import { StyleSheet, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import { Card } from '@/components/Card';
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { QuantityStepper } from '@/components/inputs/QuantityStepper';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';

import { ProductPicture } from '../shared/ProductPicture';
import type { BasketLine } from './Basket';

interface Props {
  line: BasketLine;
  onChange: (changes: Partial<BasketLine>) => void;
  onRemove: () => void;
}

/** One product of the basket, in a unit and a quantity. */
export function BasketLineCard({ line, onChange, onRemove }: Props) {
  const { product, product_variant_id, quantity } = line;
  const units = product.productVariants ?? [];
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <ProductPicture images={product.images} size={64} />
        <View style={styles.texts}>
          <Title numberOfLines={2}>{product.name}</Title>
          <Text color={Colors.warm_grey}>{product.erp_sku}</Text>
        </View>
        <RemoveButton name={product.name} onPress={onRemove} />
      </View>
      <ChoiceChips
        allText={null}
        options={units}
        labelOf={({ unit }) => unit ?? ''}
        value={units.find(({ db_id }) => db_id === product_variant_id)}
        onChange={({ db_id = null }) => onChange({ product_variant_id: db_id })}
      />
      <View style={styles.quantity}>
        <Text face="medium">Số lượng</Text>
        <QuantityStepper
          label={`Số lượng ${product.name ?? ''}`}
          value={quantity}
          onChangeText={(next) => onChange({ quantity: next })}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  texts: { flex: 1, gap: 2 },
  quantity: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
