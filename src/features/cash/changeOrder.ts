import { cashStatusOf, COURIER_SYNC } from '@/config/cashStatus';
import { cashCollectionApi } from '@/data/calls/cashCollectionApi';
import { DetailCashCollection } from '@/data/calls/findCashChange';
import { readCashAnswer } from '@/data/calls/readCashAnswer';
import { beforeSending, isRefusal } from '@/data/NoAnswerError';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import type { CashCollection, CashCompletion } from '@/store/cash/CashCollection';

/** A colleague was faster: the order is no longer as it is shown. */
export class OrderChangedError extends ServiceError {
  constructor(readonly order: CashCollection) {
    super(`Đơn #${order.id} vừa được cập nhật: ${cashStatusOf(order.status).label}`);
  }
}

interface Change {
  name: string;
  /** Gets the order as it is now. */
  send: (now: CashCollection) => Promise<unknown>;
  isDone: (now: CashCollection) => boolean;
}

/** Changes an order once, and only if it still is as the employee saw it. */
const changeOrder = (order: CashCollection, { name, send, isDone }: Change) => {
  async function orderNow() {
    const now = await DetailCashCollection(order);
    const isMoved = now.status !== order.status || now.ghtk?.is_sync !== order.ghtk?.is_sync;
    if (isMoved) throw new OrderChangedError(now);
    return now;
  }
  return sendOnce({
    name: `${name} of cash order ${order.id}`,
    send: async () => {
      const now = await orderNow().catch(beforeSending);
      await send(now).catch(async (refusal: unknown) => {
        // The reason may be that a colleague was faster just now.
        const reason = isRefusal(refusal) ? await orderNow().catch((error: unknown) => error) : null;
        throw reason instanceof OrderChangedError ? reason : refusal;
      });
      return true;
    },
    findDone: async () => isDone(await DetailCashCollection(order)) || null,
  });
};

const saysOrder = {
  pick: ({ data }: { data?: { cashCollection?: CashCollection } | null }) => data?.cashCollection?.status,
};

export const cancelOrder = (order: CashCollection, reason: string) =>
  changeOrder(order, {
    name: 'cancellation',
    send: ({ id }) =>
      readCashAnswer(cashCollectionApi.cancelCashCollectOrder({ id, input: { reason } }), saysOrder),
    isDone: ({ status }) => status === 'canceled',
  });

/** Whether this driver and these photos are what the order was closed with, not a colleague's or an earlier try's. */
const holdsHandOver = (
  order: CashCollection,
  { driver, images }: Pick<CashCompletion, 'driver' | 'images'>,
) =>
  order.driver?.phone === driver?.phone &&
  images.every(({ url }) => order.images?.some((held) => held.url === url));

/** Closes an order. The photos that it has already stay with it. */
export const completeOrder = (order: CashCollection, handOver: Omit<CashCompletion, 'status'>) =>
  changeOrder(order, {
    name: 'completion',
    send: ({ id, images: taken = [] }) => {
      const urls = new Set([...taken, ...handOver.images].map(({ url }) => url));
      const images = [...urls].map((url) => ({ url }));
      const input: CashCompletion = { ...handOver, images, status: 'completed' };
      return readCashAnswer(cashCollectionApi.continueCompleteOrder({ id, input }), saysOrder);
    },
    isDone: (now) => now.status === 'completed' && holdsHandOver(now, handOver),
  });

/** Hands an order to the courier company. */
export const SyncToGHTK = (order: CashCollection) =>
  changeOrder(order, {
    name: 'GHTK',
    send: ({ id }) => readCashAnswer(cashCollectionApi.syncToGhtk({ id }), { pick: ({ data }) => data }),
    isDone: ({ ghtk }) => ghtk != null && ghtk.is_sync !== COURIER_SYNC.NOT_YET,
  });
