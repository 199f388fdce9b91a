/*
 * Loads a hotline request, its history and its comments by one id and shows them together. The
 * three queries run side by side, and the content waits for the ticket, while the history has a
 * load state of its own. News reaches the screen in two ways: general hotline news reloads all
 * three, and news that carries this very ticket is put in place directly.
 */
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { useTellNewer } from '@/components/lists/useTellNewer';
import { LoadState } from '@/components/states/LoadState';
import { ticketNews } from '@/data/calls/tickets/ticketNews';
import { UploadImageApi } from '@/data/calls/UploadImageApi';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { TicketTalk } from '@/features/tickets/shared/comments/TicketTalk';
import { useTicketComments } from '@/features/tickets/shared/comments/useTicketComments';
import { GoodsPhotos } from '@/features/tickets/shared/hotline/GoodsPhotos';
import {
  DetailTicketApi,
  hotlineComments,
  ListTicketTrackingApi,
  type HotlineTicket,
} from '@/features/tickets/shared/hotline/hotlineApi';
import { HotlineHistory } from '@/features/tickets/shared/hotline/HotlineHistory';
import { hotlineNews } from '@/features/tickets/shared/hotline/hotlineNews';
import { HotlineProducts } from '@/features/tickets/shared/hotline/HotlineProducts';
import { takesGoodsPhotos } from '@/features/tickets/shared/hotline/saveGoodsPhotos';
import { HotlineActions } from '@/features/tickets/shared/ofKinds/HotlineActions';
import { useRoute } from '@/navigation/useRoute';
import type { UploadFile } from '@/platform/UploadFile';

import { HotlineContent } from './HotlineContent';

/**
 * The id alone is enough to load everything; the status, if known, goes to `useTellNewer` with the
 * item, to be set against the loaded ticket.
 */
export interface HotlineDetailParams {
  /** A notification knows nothing but the id. */
  item: Pick<HotlineTicket, 'id'> & Partial<Pick<HotlineTicket, 'status'>>;
}

/**
 * Defined outside the component, so that GoodsPhotos gets the same function on every render.
 */
const uploadGoods = (photos: readonly UploadFile[]) => UploadImageApi(photos, 'ticket-hotline');

/** One request to the hotline: its products on their way to the store, and what is said about it. */
export function HotlineRequestDetailNewScreen() {
  const { item } = useRoute<'HOTLINE_REQUEST_DETAIL_NEW_SCREEN'>().params;
  const { id } = item;
  const ticket = useCallQuery(DetailTicketApi, { id });
  const history = useCallQuery(ListTicketTrackingApi, { ticket_id: id });
  const comments = useTicketComments(hotlineComments, id);

  function reload() {
    // Reloading all three together keeps the status, the steps that led to it and the comments
    // from showing different moments.
    for (const query of [ticket, history, comments]) query.reload();
  }

  useTellNewer(hotlineNews, item, ticket.data);
  useNews(ticketNews.hotline, reload);
  // The news may come without a ticket or with another one; both are ignored. A match replaces the
  // shown data without another request.
  useNews(hotlineNews, (changed) => {
    if (changed?.id === id) ticket.takeOver(changed);
  });

  // `reload` stands after the spread of `ticket`, so RecordView reloads all three queries and not
  // the ticket alone. The actions appear once there is a ticket to act on. For the history, each
  // step's `status` is renamed to `db_status` and its `employee` to `user`, with an empty object
  // where nobody is named.
  return (
    <BarFrame
      title="Chi tiết yêu cầu Hotline"
      rightView={ticket.data ? <HotlineActions ticket={ticket.data} /> : null}
    >
      <RecordView query={{ ...ticket, reload }} record={ticket.data}>
        {(record) => (
          <>
            <HotlineContent ticket={record} />
            <HotlineProducts id={id} status={record.status} ticket={record} />
            <GoodsPhotos
              id={id}
              isAwaited={takesGoodsPhotos(record.status)}
              within={800}
              upload={uploadGoods}
            />
            <TicketTalk
              comments={comments}
              history={
                <>
                  <LoadState {...history} />
                  <HotlineHistory
                    ticket={record}
                    steps={(history.data ?? []).map(({ status, employee, ...step }) => ({
                      ...step,
                      db_status: status,
                      user: employee ?? {},
                    }))}
                  />
                </>
              }
            />
          </>
        )}
      </RecordView>
    </BarFrame>
  );
}
