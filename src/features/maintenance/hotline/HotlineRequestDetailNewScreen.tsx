import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { LoadState } from '@/components/states/LoadState';
import { STATUS_HOTLINE_SUPPORT } from '@/config/hotlineStatus';
import { UploadImageApi } from '@/data/calls/UploadImageApi';
import { useRestQuery } from '@/data/rest/useRestQuery';
import { TicketTalk } from '@/features/tickets/shared/comments/TicketTalk';
import { useTicketComments } from '@/features/tickets/shared/comments/useTicketComments';
import { GoodsPhotos } from '@/features/tickets/shared/hotline/GoodsPhotos';
import { HotlineActions } from '@/features/tickets/shared/hotline/HotlineActions';
import {
  DetailTicketApi,
  hotlineComments,
  ListTicketTrackingApi,
  type HotlineTicket,
} from '@/features/tickets/shared/hotline/hotlineApi';
import { HotlineHistory } from '@/features/tickets/shared/hotline/HotlineHistory';
import { HotlineProducts } from '@/features/tickets/shared/hotline/HotlineProducts';
import { useRoute } from '@/navigation/useRoute';
import type { UploadFile } from '@/platform/UploadFile';

import { HotlineContent } from './HotlineContent';

export interface HotlineDetailParams {
  /** A notification knows nothing but the id. */
  item: Pick<HotlineTicket, 'id'>;
  /** Shows the list behind as it is now. */
  getRefresh?: () => void;
}

const { STATUS_STORE_CONFIRM, STATUS_ORDERED, STATUS_RECEIVED } = STATUS_HOTLINE_SUPPORT;
const takesPhotos: readonly number[] = [STATUS_STORE_CONFIRM, STATUS_ORDERED, STATUS_RECEIVED];

const uploadGoods = (photos: readonly UploadFile[]) => UploadImageApi(photos, 'ticket-hotline');

/** One request to the hotline: its products on their way to the store, and what is said about it. */
export function HotlineRequestDetailNewScreen() {
  const { item, getRefresh } = useRoute<'HOTLINE_REQUEST_DETAIL_NEW_SCREEN'>().params;
  const { id } = item;
  const ticket = useRestQuery(DetailTicketApi, { id });
  const history = useRestQuery(ListTicketTrackingApi, { ticket_id: id });
  const comments = useTicketComments(hotlineComments, id);

  function reload() {
    for (const query of [ticket, history, comments]) query.reload();
  }

  function showChange() {
    reload();
    getRefresh?.();
  }

  return (
    <BarFrame
      title="Chi tiết yêu cầu Hotline"
      rightView={ticket.data ? <HotlineActions ticket={ticket.data} onChanged={showChange} /> : null}
    >
      <RecordView
        query={{ ...ticket, reload }}
        record={ticket.data}
        contentContainerStyle={{ paddingHorizontal: 0 }}
      >
        {(record) => (
          <>
            <HotlineContent ticket={record} />
            <HotlineProducts id={id} status={record.status} ticket={record} onChanged={showChange} />
            {takesPhotos.includes(record.status) ? (
              <GoodsPhotos id={id} within={800} upload={uploadGoods} onChanged={showChange} />
            ) : null}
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
