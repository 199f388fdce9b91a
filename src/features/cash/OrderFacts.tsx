import { StyleSheet, View } from 'react-native';

import { DetailText } from '@/components/details/DetailText';
import { StatusChip } from '@/components/details/StatusChip';
import { Text } from '@/components/Text';
import { COURIER_SYNC, PartnerOrderStatus } from '@/config/cashStatus';
import { Colors } from '@/config/theme/Colors';
import type { CashCollection } from '@/store/cash/CashCollection';

import { timeOf } from './cashTexts';

/** Who made an order, who carries it, and when. */
export function OrderFacts({ order }: { order: CashCollection }) {
  const { ghtk, status } = order;
  const courierStatus = ghtk?.status ? PartnerOrderStatus[ghtk.status] : undefined;
  const isUnsynced = ghtk?.is_sync === COURIER_SYNC.NOT_YET;
  return (
    <>
      <DetailText label="Người tạo :" value={order.employeeName} />
      <DetailText label="Đối tác :" value={order.partner?.name ?? ghtk?.partner_name} />
      {ghtk && ghtk.is_sync !== COURIER_SYNC.WITHOUT_CODE ? (
        <Text>
          <Text face="demiBold">Mã đối tác :</Text>{' '}
          <Text color={isUnsynced ? Colors.red : Colors.dark}>
            {isUnsynced ? 'Chưa đồng bộ' : ghtk.tracking_id}
          </Text>
        </Text>
      ) : null}
      {courierStatus ? (
        <View style={styles.courier}>
          <Text face="demiBold">Trạng thái đơn đối tác :</Text>
          <StatusChip text={courierStatus.label} color={courierStatus.color} />
        </View>
      ) : null}
      <DetailText label="ASM :" value={order.asmName} />
      <DetailText label="Mã CH:" value={order.storeCode} />
      <DetailText label="Tạo lúc :" value={timeOf(order.createdAt)} />
      {status === 'completed' ? (
        <DetailText label="Hoàn thành đơn lúc :" value={timeOf(order.completeAt)} />
      ) : null}
      {status === 'canceled' ? (
        <>
          <DetailText label="Lý do huỷ :" value={order.canceledReason} />
          <DetailText label="Huỷ lúc :" value={timeOf(order.canceledAt)} />
        </>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  courier: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
});
