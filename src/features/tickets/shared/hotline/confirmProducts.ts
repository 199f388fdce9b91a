import { STATUS_HOTLINE_SUPPORT } from '@/config/hotlineStatus';
import { agrees } from '@/data/once/agrees';
import { chosen, factsOf } from '@/data/calls/tickets/factsOf';
import { hotlineService } from '@/data/calls/tickets/hotlineService';
import { changeOnce } from '@/data/once/changeOnce';
import { isSame } from '@/data/once/isSame';

import {
  DetailTicketApi,
  GetProductsApi,
  StoreConfirmApi,
  type HotlineTicket,
  type HotlineTicketProduct,
} from './hotlineApi';
import { hotlineNews } from './hotlineNews';

interface SeenProducts {
  id: number;
  status?: number | null;
  products: readonly HotlineTicketProduct[];
}

type Now = SeenProducts & HotlineTicket;

const facts = factsOf<SeenProducts, Now>([
  { of: ({ status }) => status, inWords: ({ status_label }) => chosen('trạng thái', status_label) },
  {
    of: ({ products }) =>
      products.map(({ id, quantity, buyer_quantity, store_quantity }) => ({
        id,
        quantity,
        buyer_quantity,
        store_quantity,
      })),
    inWords: () => 'số lượng sản phẩm',
  },
]);

/** Tells the buyers, once, how many of each product the store takes. */
export const confirmProducts = (
  seen: SeenProducts,
  taken: Parameters<typeof StoreConfirmApi>[1],
  employee: { db_id?: number | null },
) =>
  changeOnce<SeenProducts, Now>({
    name: `products of hotline ticket ${seen.id}`,
    content: taken,
    async look() {
      const [ticket, products] = await Promise.all([DetailTicketApi(seen), GetProductsApi(seen)]);
      return { ...ticket, products };
    },
    seen,
    ...facts,
    async isDone({ products }) {
      if (!isSame(products, taken)) return false;
      // A colleague may have confirmed the same. Only the main service says who it was.
      const [ticket] = (await hotlineService.getDetail({ id: seen.id })) ?? [];
      const own = { db_status: STATUS_HOTLINE_SUPPORT.STATUS_STORE_CONFIRM, user: employee };
      return ticket?.storeMaintenanceTrackings?.some((step) => agrees(step, own)) ?? true;
    },
    async send({ products }) {
      const ticket = await StoreConfirmApi(seen.id, taken);
      const confirmed = new Map(taken.map((line) => [line.id, line]));
      return { ...ticket, products: products.map((line) => ({ ...line, ...confirmed.get(line.id) })) };
    },
    news: hotlineNews,
  });
