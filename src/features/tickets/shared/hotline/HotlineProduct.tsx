import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { InputTitle } from '@/components/inputs/InputTitle';
import { Text } from '@/components/Text';
import { formatCurrency } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { HotlineTicketProduct } from './hotlineApi';
import { quantityError } from './storeQuantity';

interface Props {
  product: HotlineTicketProduct;
  /** What the store has typed, if anything. */
  typed?: string;
  /** Without it the quantities are only read. */
  onType?: (digits: string) => void;
}

/** One product that a store asks the hotline for: how many, how many it gets, and how many it then takes. */
export const HotlineProduct = ({ product, typed, onType }: Props) => {
  const { sku, name, unit, quantity, buyer_quantity, store_quantity, price, amount } = product;
  return (
    <Card>
      <Text face="demiBold" size={FontSizes.medium}>
        {[sku, name].filter(Boolean).join(' - ')}
      </Text>
      <View style={styles.pair}>
        <DetailText label="Đơn vị:" value={unit} />
        <DetailText label="Số lượng:" value={quantity} />
      </View>
      <View style={styles.pair}>
        <DetailText label="Giá:" value={formatCurrency(price ?? 0)} />
        <DetailText label="Thành tiền:" value={formatCurrency(amount ?? 0)} />
      </View>
      <View style={styles.pair}>
        <DetailText label="Buyer xác nhận:" value={buyer_quantity} />
        {onType ? null : <DetailText label="Store xác nhận:" value={store_quantity} />}
      </View>
      {onType ? (
        <InputTitle
          title="Store xác nhận"
          isForce
          value={typed ?? String(store_quantity ?? '')}
          onChangeText={(text) => onType(text.replace(/\D/g, ''))}
          containerStyle={styles.field}
          error={typed === undefined ? undefined : quantityError(typed, buyer_quantity)}
          inputProps={{ keyboardType: 'number-pad', maxLength: 9, selectTextOnFocus: true }}
        />
      ) : null}
    </Card>
  );
};

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  field: { borderWidth: 1, borderColor: Colors.greyBorder },
});
