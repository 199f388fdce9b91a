/*
 * Lays out a hotline request as a card, from its head down to its photos. The description is split
 * into a transfer code and the remaining text, and either part is shown only if it isn't empty.
 * The status chip takes its words from the ticket's label but its colour from the numeric status,
 * and it is left out when there is no label.
 */
import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { StatusChip } from '@/components/details/StatusChip';
import { PhotoCollage } from '@/components/media/PhotoCollage';
import { Text } from '@/components/Text';
import { hotlineStatusOf } from '@/config/hotlineStatus';
import { FontSizes } from '@/config/theme/Fonts';
import type { HotlineTicket } from '@/features/tickets/shared/hotline/hotlineApi';
import { TicketHead } from '@/features/tickets/shared/TicketHead';
import { splitTransferCode } from '@/features/tickets/shared/transferCode';

/** What a store asks the hotline. */
export function HotlineContent({ ticket }: { ticket: HotlineTicket }) {
  // A missing description is split as an empty string, so the splitter gets text in either case.
  const { transferCode, text } = splitTransferCode(ticket.description ?? '');
  return (
    <Card style={{ gap: 10 }}>
      <TicketHead
        author={ticket.employee}
        addressing="gửi yêu cầu"
        category={ticket.store?.name}
        createdAt={ticket.created_at}
        priority={ticket.priority}
        store={ticket.store}
      >
        {ticket.status_label ? (
          <StatusChip text={ticket.status_label} color={hotlineStatusOf(ticket.status).color} />
        ) : null}
      </TicketHead>
      {transferCode ? <Text face="medium">{transferCode}</Text> : null}
      {text ? <Text size={FontSizes.medium}>{text}</Text> : null}
      <DetailText label="Ghi chú:" value={ticket.note} />
      <PhotoCollage images={ticket.images ?? []} showsAll />
    </Card>
  );
}
