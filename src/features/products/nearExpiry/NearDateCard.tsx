import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { NearDateItem } from './nearDateItems';

interface Props {
  item: NearDateItem;
  onPress: () => void;
}

export const NearDateCard = ({
  item: { check_time, expired_date, quantity, productVariant },
  onPress,
}: Props) => (
  <Card onPress={onPress} style={styles.card}>
    <View style={styles.texts}>
      <View style={styles.head}>
        <Text color={Colors.warm_grey}>{dateText(check_time, 'HH:mm')}</Text>
        <Text face="medium" color={Colors.dark}>
          Ngày hết date: {dateText(expired_date, 'DD/MM/YYYY')}
        </Text>
      </View>
      <Text face="bold" size={FontSizes.medium} color={Colors.dark}>
        {productVariant?.sku}
      </Text>
      <Text numberOfLines={2}>{productVariant?.product?.name}</Text>
      <Text>
        Số lượng: {quantity} {productVariant?.unit}
      </Text>
    </View>
    <Icon materialIcon="chevron-right" size={24} color={Colors.warm_grey} />
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
});
