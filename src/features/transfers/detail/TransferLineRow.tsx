import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';
import { ProductPicture } from '@/features/products/shared/ProductPicture';

import type { TransferLine } from '../TransferOrder';
import { quantityOf } from './linesInOrder';

interface Props {
  line: TransferLine;
  /** The order was found by this product. */
  isSought: boolean;
}

export const TransferLineRow = ({ line, isSought }: Props) => (
  <View style={[styles.line, isSought && styles.sought]}>
    <ProductPicture images={line.image_url ? [line.image_url] : null} size={70} />
    <View style={styles.texts}>
      <Text
        face="medium"
        color={Colors.dark}
        numberOfLines={4}
        style={line.qty_shipped === 0 ? styles.none : undefined}
      >
        {line.name}
      </Text>
      <Text color={Colors.warm_grey}>{line.sku}</Text>
    </View>
    <Text face="demiBold" size={FontSizes.medium} color={Colors.primaryKeyColor}>
      {quantityOf(line)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 8, borderRadius: Corners.control },
  sought: {
    paddingVertical: 14,
    borderWidth: 1,
    borderColor: Colors.dark,
    backgroundColor: Colors.gray_245_247_249,
  },
  texts: { flex: 1, gap: 4 },
  none: { textDecorationLine: 'line-through' },
});
