import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { PhotoCollage } from '@/components/media/PhotoCollage';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';

import { splitTransferCode } from '../shared/transferCode';
import { TicketHead } from '../shared/TicketHead';
import type { TicketKind } from '../TicketKind';
import { MissingProductCard } from './MissingProductCard';
import { TicketHistory } from './TicketHistory';

interface Props {
  ticket: RequestTicketDetail;
  look: Pick<TicketKind['detail'], 'addressing' | 'hasPosition'>;
}

/** All that is known of one request. */
export function TicketBody({ ticket, look }: Props) {
  const { transferCode, text } = splitTransferCode(ticket.description);
  const products = ticket.storeMaintenanceItems ?? [];
  return (
    <ScrollBody contentContainerStyle={styles.page}>
      <Card style={styles.card}>
        <TicketHead
          author={ticket.user}
          addressing={look.addressing}
          category={ticket.storeMaintenanceCategory?.name}
          createdAt={ticket.created_at}
          priority={ticket.priority_label}
          store={ticket.store}
        />
        {transferCode ? <Text face="medium">{transferCode}</Text> : null}
        {look.hasPosition ? <Text>Vị trí: {ticket.posm_position}</Text> : null}
        {text ? <Text size={FontSizes.medium}>{text}</Text> : null}
        {ticket.note ? (
          <Text>
            <Text face="bold">Ghi chú:</Text> <Text face="lightItalic">{ticket.note}</Text>
          </Text>
        ) : null}
        <PhotoCollage images={ticket.images} />
      </Card>
      {products.length > 0 ? (
        <View>
          <Text face="bold" size={FontSizes.medium} role="heading" style={styles.heading}>
            Sản phẩm
          </Text>
          {products.map((product, index) => (
            <MissingProductCard key={index} product={product} />
          ))}
        </View>
      ) : null}
      <TicketHistory ticket={ticket} />
    </ScrollBody>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 0, gap: 6 },
  card: { gap: 10 },
  heading: { paddingHorizontal: 12, paddingTop: 6 },
});
