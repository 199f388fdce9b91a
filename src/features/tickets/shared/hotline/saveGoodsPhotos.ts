import { STATUS_HOTLINE_SUPPORT } from '@/config/hotlineStatus';
import { chosen } from '@/data/calls/tickets/factsOf';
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

/** With all photos that its history shows. */
interface TicketNow extends HotlineTicket {
  saved: readonly string[];
}

/** The goods have arrived: their uploaded photos say so, or join those of a ticket that knows it. None joins it twice. */
export const saveGoodsPhotos = (id: number, urls: readonly string[]): Promise<HotlineTicket> =>
  changeOnce<Pick<HotlineTicket, 'status'>, TicketNow>({
    name: `goods of hotline ticket ${id}`,
    content: urls,
    async look() {
      const [ticket, steps] = await Promise.all([
        DetailTicketApi({ id }),
        ListTicketTrackingApi({ ticket_id: id }),
      ]);
      return { ...ticket, saved: steps.flatMap(({ images }) => images ?? []) };
    },
    seen: { status: STATUS_RECEIVED },
    watch: ({ status }) => takesGoodsPhotos(status),
    movedOn: ({ status_label }) =>
      `Yêu cầu đã ở ${chosen('trạng thái', status_label ?? 'khác')} nên không nhận thêm ảnh.`,
    isDone: ({ saved }) => urls.every((url) => saved.includes(url)),
    async send(now) {
      const added = urls.filter((url) => !now.saved.includes(url));
      if (added.length === 0) return now;
      const receipt: GoodsReceipt = { status: STATUS_RECEIVED, image: { type: 0, urls: added } };
      const save = now.status === STATUS_RECEIVED ? UpdateImageApi : UpdateStatusApi;
      return { ...(await save(id, receipt)), saved: [...now.saved, ...added] };
    },
    news: hotlineNews,
  });
