import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { StatusChip } from '@/components/details/StatusChip';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

import { getTimeStatus, type TransferOrder } from '../TransferOrder';

interface Props {
  order: TransferOrder;
  /** Where it comes from, and perhaps where it goes. */
  place?: string | null;
  /** Stands at the left of the row. */
  mark?: ReactNode;
  onPress: () => void;
}

export const TransferOrderRow = ({ order, place, mark, onPress }: Props) => (
  <View style={[styles.row, mark ? styles.marked : null]}>
    {mark}
    <Card onPress={onPress} style={styles.card}>
      <View style={styles.line}>
        <Title>{order.transfer_id}</Title>
        {order.transfer_status ? (
          <StatusChip text={order.transfer_status} color={Colors.primaryKeyColor} />
        ) : null}
        <Text color={Colors.warm_grey} style={styles.right}>
          {order.details ? `${order.details.length} sản phẩm` : 'Chưa có thông tin'}
        </Text>
      </View>
      <View style={styles.line}>
        <View style={styles.place}>
          <IconText materialIcon="map-marker" text={place?.trim()} />
        </View>
        <Text size={FontSizes.small} color={Colors.warm_grey}>
          {getTimeStatus(order)}
        </Text>
      </View>
    </Card>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // The mark has room of its own around it.
  marked: { marginLeft: -pageInset },
  card: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  place: { flexGrow: 1 },
  right: { flexGrow: 1, textAlign: 'right' },
});
