import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { StatusChip } from '@/components/details/StatusChip';
import { PhotoCollage } from '@/components/media/PhotoCollage';
import { Text } from '@/components/Text';
import { maintainStatusOf } from '@/config/maintenanceStatus';
import { TicketHead } from '@/features/tickets/shared/TicketHead';

import type { MaintenanceTicket } from '../MaintenanceTicket';

/** What a store asks for. */
export const MaintainContent = ({ ticket }: { ticket: MaintenanceTicket }) => {
  const products = ticket.products ?? [];
  return (
    <Card style={styles.card}>
      <TicketHead
        author={ticket.created_by}
        addressing="gửi yêu cầu"
        category={ticket.store?.name}
        createdAt={ticket.created_at}
        priority={ticket.priority}
        store={ticket.store}
      >
        <View style={styles.line}>
          <Text face="bold">{ticket.code}</Text>
          {ticket.status_label ? (
            <StatusChip text={ticket.status_label} color={maintainStatusOf(ticket.status).color} />
          ) : null}
        </View>
      </TicketHead>
      <DetailText label="Nội dung:" value={ticket.description} />
      <DetailText label="Loại yêu cầu:" value={ticket.request_type?.name} />
      <DetailText label="Bộ phận tiếp nhận:" value={ticket.category_name} />
      {ticket.order_number || products.length > 0 ? (
        <View style={styles.order}>
          <Text face="bold">Thông tin đơn hàng</Text>
          <DetailText label="Số đơn hàng:" value={ticket.order_number} />
          {products.map(({ sku, quantity }, index) => (
            <View key={index} style={styles.line}>
              <DetailText label="Sản phẩm:" value={sku} />
              <DetailText label="Số lượng:" value={quantity} />
            </View>
          ))}
        </View>
      ) : null}
      <DetailText label="Nhân viên đóng gói:" value={ticket.employee_id} />
      <DetailText label="Ghi chú:" value={ticket.note} />
      <PhotoCollage images={ticket.images ?? []} showsAll />
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { gap: 10 },
  order: { gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 4 },
});
