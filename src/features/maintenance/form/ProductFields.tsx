import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { InputTitle } from '@/components/inputs/InputTitle';

/** A product as it is typed. */
export interface ProductLine {
  sku: string;
  quantity: string;
}

export const EMPTY_LINE: ProductLine = { sku: '', quantity: '' };

/** The lines that name a product and how many of it. */
export const productsIn = (lines: readonly ProductLine[]) =>
  lines
    .filter(({ sku, quantity }) => sku.trim() && quantity.trim())
    .map(({ sku, quantity }) => ({ sku, quantity: Number(quantity) }));

interface Props {
  lines: readonly ProductLine[];
  onChange: (lines: readonly ProductLine[]) => void;
}

/** The products that a ticket is about, a line each. */
export function ProductFields({ lines, onChange }: Props) {
  const change = (index: number, part: Partial<ProductLine>) =>
    onChange(lines.map((line, other) => (other === index ? { ...line, ...part } : line)));
  return (
    <View>
      {lines.map(({ sku, quantity }, index) => (
        <View key={index} style={styles.line}>
          <View style={styles.sku}>
            <InputTitle
              title="Mã sản phẩm"
              value={sku}
              onChangeText={(text) => change(index, { sku: text })}
              inputProps={{ placeholder: 'Nhập mã P', autoCapitalize: 'characters' }}
            />
          </View>
          <View style={styles.quantity}>
            <InputTitle
              title="Số lượng"
              value={quantity}
              onChangeText={(text) => change(index, { quantity: text.replace(/\D/g, '') })}
              isQuantity
              inputProps={{ placeholder: 'Nhập số lượng', maxLength: 9 }}
            />
          </View>
          <RemoveButton
            materialIcon="trash-can-outline"
            name={`sản phẩm ${index + 1}`}
            onPress={() => onChange(lines.filter((_, other) => other !== index))}
          />
        </View>
      ))}
      <Button outlined text="Thêm sản phẩm" onPress={() => onChange([...lines, EMPTY_LINE])} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 6 },
  sku: { flex: 1 },
  quantity: { width: 140 },
});
