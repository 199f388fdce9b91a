import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { PhotoCollage } from '@/components/media/PhotoCollage';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';

import { TicketHead } from '../shared/TicketHead';
import { TicketHistory } from '../shared/TicketHistory';
import { splitTransferCode } from '../shared/transferCode';
import type { TicketKind, TicketSectionsProps } from '../TicketKind';
import { historyOf } from './historyOf';
import { MissingProductCard } from './MissingProductCard';

interface Props extends TicketSectionsProps {
  look: Omit<TicketKind['detail'], 'title' | 'mayAct'>;
}

/** All that is known of one request. */
export function TicketBody({ ticket, look }: Props) {
  const { Sections } = look;
  const { transferCode, text } = splitTransferCode(ticket.description ?? '');
  const products = ticket.storeMaintenanceItems ?? [];
  const photos = ticket.images?.length ? <PhotoCollage images={ticket.images} showsAll /> : null;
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
        >
          {look.statusColorOf && ticket.status ? (
            <StatusChip text={ticket.status} color={look.statusColorOf(ticket.db_status)} />
          ) : null}
        </TicketHead>
        {transferCode ? <Text face="medium">{transferCode}</Text> : null}
        {look.hasPosition ? <Text>Vị trí: {ticket.posm_position}</Text> : null}
        {text ? <Text size={FontSizes.medium}>{text}</Text> : null}
        {ticket.note ? (
          <Text>
            <Text face="bold">Ghi chú:</Text> <Text face="lightItalic">{ticket.note}</Text>
          </Text>
        ) : null}
        {products.length === 0 ? photos : null}
      </Card>
      {products.length > 0 ? (
        <View>
          <Text face="bold" size={FontSizes.medium} role="heading" style={styles.heading}>
            Sản phẩm
          </Text>
          {products.map((product, index) => (
            <MissingProductCard key={index} product={product} />
          ))}
          {photos ? <Card>{photos}</Card> : null}
        </View>
      ) : null}
      {Sections ? <Sections ticket={ticket} /> : <TicketHistory ticket={ticket} steps={historyOf(ticket)} />}
    </ScrollBody>
  );
}

const styles = StyleSheet.create({
  page: { gap: 6 },
  card: { gap: 10 },
  heading: { paddingTop: 6 },
});
