import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { InputTitle } from '@/components/inputs/InputTitle';
import { readWhole } from '@/components/inputs/readWhole';
import { Text } from '@/components/Text';
import { formatCurrency } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { HotlineTicketProduct } from './hotlineApi';

interface Props {
  product: HotlineTicketProduct;
  /** How many the store takes, while it can say so; else that is only read. */
  field?: { digits: string; error?: string; onChange: (digits: string) => void };
}

/** One product that a store asks the hotline for: how many, how many it gets, and how many it then takes. */
export const HotlineProduct = ({ product, field }: Props) => {
  const { sku, name, unit, quantity, buyer_quantity, store_quantity, price, amount } = product;
  return (
    <Card>
      <View>
        <Text color={Colors.warm_grey}>Thông tin</Text>
        <Text face="demiBold" size={FontSizes.medium}>
          {[sku, name].filter(Boolean).join(' - ')}
        </Text>
      </View>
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
        {field ? null : <DetailText label="Store xác nhận:" value={store_quantity} />}
      </View>
      {field ? (
        <InputTitle
          title="Store xác nhận"
          isForce
          value={field.digits}
          onChangeText={(text) => field.onChange(readWhole(text))}
          containerStyle={styles.field}
          error={field.error}
          isQuantity
          inputProps={{ maxLength: 9, selectTextOnFocus: true }}
        />
      ) : null}
    </Card>
  );
};

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  field: { borderWidth: 1, borderColor: Colors.greyBorder },
});
