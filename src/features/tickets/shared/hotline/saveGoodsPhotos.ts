import { chosen } from '@/data/calls/tickets/factsOf';
import { STATUS_HOTLINE_SUPPORT } from '@/config/hotlineStatus';
import { changeOnce } from '@/data/once/changeOnce';

import {
  DetailTicketApi,
  ListTicketTrackingApi,
  UpdateImageApi,
  UpdateStatusApi,
  type GoodsReceipt,
  type HotlineTicket,
} from './hotlineApi';
import { hotlineNews } from './hotlineNews';

const { STATUS_STORE_CONFIRM, STATUS_ORDERED, STATUS_RECEIVED } = STATUS_HOTLINE_SUPPORT;

/** Whether photos of the goods still belong to a request. */
export const takesGoodsPhotos = (status?: number | null) =>
  status === STATUS_STORE_CONFIRM || status === STATUS_ORDERED || status === STATUS_RECEIVED;

/** The goods have arrived: their uploaded photos say so, or join those of a ticket that knows it. */
export function saveGoodsPhotos(id: number, urls: readonly string[]): Promise<HotlineTicket> {
  const receipt: GoodsReceipt = { status: STATUS_RECEIVED, image: { type: 0, urls } };
  return changeOnce<Pick<HotlineTicket, 'status'>, HotlineTicket>({
    name: `goods of hotline ticket ${id}`,
    content: urls,
    look: () => DetailTicketApi({ id }),
    seen: { status: STATUS_RECEIVED },
    watch: ({ status }) => takesGoodsPhotos(status),
    movedOn: ({ status_label }) =>
      `Yêu cầu đã ở ${chosen('trạng thái', status_label ?? 'khác')} nên không nhận thêm ảnh.`,
    async isDone() {
      const steps = await ListTicketTrackingApi({ ticket_id: id });
      return steps.some(({ images }) => urls.every((url) => images?.includes(url)));
    },
    send: ({ status }) =>
      status === STATUS_RECEIVED ? UpdateImageApi(id, receipt) : UpdateStatusApi(id, receipt),
    news: hotlineNews,
  });
}
