import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { Title } from '@/components/Title';
import { nameOfIssue } from '@/config/stockIssue';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { StockLocationProduct } from './productAtLocation';
import { ProductPicture } from './ProductPicture';
import { SolvedChip } from './SolvedChip';

interface Props {
  product: StockLocationProduct;
  issueType?: number | null;
  isSolved?: boolean;
  /** Further lines. */
  children?: ReactNode;
}

/** A product as the warehouse has it at one location, with what was found wrong there. */
export function StockProductCard({ product, issueType, isSolved = false, children }: Props) {
  const issue = nameOfIssue(issueType);
  return (
    <Card>
      <View style={styles.chips}>
        {issue ? <StatusChip text={issue} color={Colors.red2} /> : null}
        {isSolved ? <SolvedChip /> : null}
      </View>
      <View style={styles.picture}>
        <ProductPicture images={product.images} size={140} />
      </View>
      <Title size={FontSizes.h18} style={styles.name}>
        {product.name}
      </Title>
      <View>
        <TextValueSpaceBetween text="SKU" value={product.erp_sku} />
        <TextValueSpaceBetween text="Số lượng" value={product.quantity} />
        <TextValueSpaceBetween text="Đơn vị" value={product.unit} />
        <TextValueSpaceBetween text="Mã vị trí" value={product.location_code} />
        {children}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6 },
  picture: { alignItems: 'center' },
  name: { textAlign: 'center' },
});
