import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';

type Product = NonNullable<RequestTicketDetail['storeMaintenanceItems']>[number];

const stockText = (amount?: number | null) => (amount ? amount.toFixed(2) : '0');

/** A product that a store reports as out of stock. */
export const MissingProductCard = ({ product }: { product: Product }) => (
  <Card>
    <Text face="demiBold" size={FontSizes.medium}>
      {product.sku}
    </Text>
    <Text>{product.name}</Text>
    <Text>{product.unit}</Text>
    <View style={styles.limits}>
      <DetailText label="Min:" value={stockText(product.min)} />
      <DetailText label="Max:" value={stockText(product.max)} />
    </View>
    <DetailText label="Số lượng:" value={product.quantity} />
    <DetailText label="Description:" value={product.description} />
  </Card>
);

const styles = StyleSheet.create({ limits: { flexDirection: 'row', gap: 32 } });
