import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { STATUS_HOTLINE_SUPPORT } from '@/config/hotlineStatus';
import { Colors } from '@/config/theme/Colors';
import { uploadMedia } from '@/data/calls/uploadMedia';
import { useReturn } from '@/navigation/useReturn';

import { TicketTalk } from '../shared/comments/TicketTalk';
import { useTicketComments } from '../shared/comments/useTicketComments';
import { GoodsPhotos } from '../shared/hotline/GoodsPhotos';
import { hotlineComments } from '../shared/hotline/hotlineApi';
import { HotlineHistory } from '../shared/hotline/HotlineHistory';
import { HotlineProducts } from '../shared/hotline/HotlineProducts';
import type { TicketSectionsProps } from '../TicketKind';
import { historyOf } from './historyOf';

/** What the hotline's own service knows of a request: its products, what came of them, and what is said about it. */
export function HotlineSections({ ticket }: TicketSectionsProps) {
  const { db_id, db_status } = ticket;
  const comments = useTicketComments(hotlineComments, db_id);
  useReturn(comments.reload);
  const steps = historyOf(ticket);
  return (
    <>
      <HotlineProducts id={db_id} status={db_status} ticket={ticket} />
      <GoodsPhotos
        id={db_id}
        isAwaited={db_status === STATUS_HOTLINE_SUPPORT.STATUS_ORDERED}
        within={500}
        upload={uploadMedia}
      />
      <TicketTalk
        beginsWithHistory
        comments={comments}
        history={
          steps.some(Boolean) ? (
            <HotlineHistory ticket={ticket} steps={steps} />
          ) : (
            <Card>
              <Text color={Colors.warm_grey}>Chưa có lịch sử</Text>
            </Card>
          )
        }
      />
    </>
  );
}
