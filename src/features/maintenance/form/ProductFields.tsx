/*
 * Edits a list of product lines that the parent holds: typing, adding and removing each build a
 * new array and hand it to `onChange`. Quantities stay text while they are typed, and `productsIn`
 * turns the lines with both halves filled into products with numbers. Lines with one half are
 * dropped there, so the form names them by their place as soon as at least one other line is
 * complete.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { CodeInput } from '@/components/inputs/CodeInput';
import { InputTitle } from '@/components/inputs/InputTitle';
import { readWhole } from '@/components/inputs/readWhole';
import { SpokenText } from '@/components/SpokenText';
import { Colors } from '@/config/theme/Colors';

/** A product as it is typed. */
export interface ProductLine {
  sku: string;
  /**
   * Text keeps an empty field apart from a zero: '' drops the line in `productsIn`, while '0'
   * passes and becomes the number 0, which missingIn then refuses.
   */
  quantity: string;
}

/**
 * This one object can stand in several places of a list. That works because a change spreads the
 * line into a new object and never writes to the old one.
 */
export const EMPTY_LINE: ProductLine = { sku: '', quantity: '' };

/** The lines that name a product and how many of it. */
export const productsIn = (lines: readonly ProductLine[]) =>
  lines
    .filter(({ sku, quantity }) => sku.trim() && quantity.trim())
    .map(({ sku, quantity }) => ({ sku, quantity: Number(quantity) }));

/** The places, from 1, of those lines that are lost because only one half of them is filled in. */
const halfFilled = (lines: readonly ProductLine[]) =>
  lines.flatMap(({ sku, quantity }, index) => (!sku.trim() === !quantity ? [] : index + 1));

interface Props {
  lines: readonly ProductLine[];
  onChange: (lines: readonly ProductLine[]) => void;
}

/** The products that a ticket is about, a line each. */
export function ProductFields({ lines, onChange }: Props) {
  // Replaces the line at `index` alone; the others are passed on as the same objects.
  const change = (index: number, part: Partial<ProductLine>) =>
    onChange(lines.map((line, other) => (other === index ? { ...line, ...part } : line)));
  // Without any whole line nothing is sent, and the form says so.
  const leftOut = productsIn(lines).length > 0 ? halfFilled(lines) : [];
  // With the lines P1/2, blank/3 and blank/blank, `leftOut` is [2]: the second has only a
  // quantity, and the third is empty and not mentioned. Lines are keyed by place, so after a
  // removal the later ones move up, and their fields follow because they take their values from
  // `lines`.
  return (
    <View>
      {lines.map(({ sku, quantity }, index) => (
        <View key={index} style={styles.line}>
          <View style={styles.sku}>
            <CodeInput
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
              onChangeText={(text) => change(index, { quantity: readWhole(text) })}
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
      {leftOut.length > 0 ? (
        <SpokenText role="status" color={Colors.red2} style={styles.leftOut}>
          {`Sản phẩm ${leftOut.join(', ')} chưa đủ mã và số lượng nên không có trong yêu cầu.`}
        </SpokenText>
      ) : null}
      <Button outlined text="Thêm sản phẩm" onPress={() => onChange([...lines, EMPTY_LINE])} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 6 },
  sku: { flex: 1 },
  quantity: { width: 140 },
  leftOut: { marginHorizontal: 10, marginBottom: 10 },
});
