import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { StatusChip } from '@/components/details/StatusChip';
import { Icon } from '@/components/icons/Icon';
import { CheckBox } from '@/components/inputs/CheckBox';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';
import { formatCurrency } from '@/components/utils/numbers';
import { deliveryStatusOf, deliveryTypeOf } from '@/config/deliveryStatus';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import type { DeliveryOrder } from '../DeliveryOrder';

interface Props {
  order: DeliveryOrder;
  onPress: () => void;
  isTicked: boolean;
  /** Only orders that can be started together with others have a box to tick. */
  onTick?: () => void;
}

const timeOf = (time?: string | null) => dateText(time, 'DD/MM/YYYY HH:mm');

export function DeliveryOrderItem({ order, onPress, isTicked, onTick }: Props) {
  const status = order.status ? deliveryStatusOf(order.status) : null;
  const isCancelled = order.status === 'CANCELLED';
  return (
    <View style={[styles.row, onTick && styles.ticked]}>
      {onTick ? <CheckBox label={`Chọn đơn #${order.id}`} value={isTicked} onValueChange={onTick} /> : null}
      <Card onPress={onPress} style={styles.card}>
        <View style={styles.head}>
          <Title>{`#${order.id}`}</Title>
          {status ? <StatusChip text={status.name} color={status.color} /> : null}
          <View style={styles.arrow}>
            <Icon materialIcon="chevron-right" size={20} color={Colors.warm_grey} />
          </View>
        </View>
        <DetailText label="Tài xế :" value={order.user?.name} />
        <DetailText label="Mã Bill / TF :" value={order.order_number} />
        {order.type ? <DetailText label="Loại đơn :" value={deliveryTypeOf(order.type)} /> : null}
        <DetailText label="Ngày tạo :" value={timeOf(order.created_at)} />
        <DetailText label="Thời gian hoàn tất :" value={timeOf(order.completed_at)} />
        {order.type === 'TF' ? (
          <>
            <DetailText label="Chuyển từ :" value={order.transfer_order?.from_store} />
            <DetailText label="Đến :" value={order.transfer_order?.to_store} />
          </>
        ) : null}
        {isCancelled ? (
          <View style={styles.cancelled}>
            {order.canceled_reason ? (
              <Text numberOfLines={3}>
                <Text face="demiBold">Lý do huỷ:</Text> {order.canceled_reason}
              </Text>
            ) : null}
            <DetailText label="Ngày huỷ :" value={timeOf(order.canceled_at)} />
          </View>
        ) : null}
        <DetailText label="Thưởng giao hàng :" value={formatCurrency(order.delivery_commission || 0)} />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // The box has room of its own around it.
  ticked: { marginLeft: -pageInset },
  card: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  arrow: { flex: 1, alignItems: 'flex-end' },
  cancelled: { gap: 6, paddingTop: 6, borderTopWidth: 1, borderTopColor: Colors.greyBorder },
});
