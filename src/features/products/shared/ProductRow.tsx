import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

import { ProductPicture } from './ProductPicture';

export interface ListedProduct {
  readonly db_id?: number;
  readonly name?: string | null;
  readonly erp_sku?: string | null;
  readonly images?: readonly string[] | null;
}

interface Props {
  product: ListedProduct;
  hasPicture?: boolean;
  onPress: () => void;
}

/** A product to choose. */
export const ProductRow = ({ product, hasPicture = false, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    {hasPicture ? <ProductPicture images={product.images} size={50} /> : null}
    <View style={styles.texts}>
      <Text face="medium" size={FontSizes.medium} color={Colors.dark} numberOfLines={2}>
        {product.name}
      </Text>
      <Text color={Colors.warm_grey}>{product.erp_sku}</Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: pageInset,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.grayBorder,
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, gap: 2 },
});
