import { cashStatusOf, COURIER_SYNC } from '@/config/cashStatus';
import type { CashCollection, CashCompletion } from '@/store/cash/CashCollection';

import { agrees } from '../once/agrees';
import { changeOnce, type Change } from '../once/changeOnce';
import { isSame } from '../once/isSame';
import { saysDone } from '../once/saysDone';
import { cashCollectionApi } from './cashCollectionApi';
import { cashNews } from './cashNews';
import { DetailCashCollection, holdsHandOver } from './findCashChange';
import { pickData, readCashAnswer } from './readCashAnswer';

const hasSameDriver = (now: CashCollection, seen: CashCollection) =>
  isSame(now.driver?.phone, seen.driver?.phone);

function movedOn(now: CashCollection, seen: CashCollection) {
  const changes = [
    ...(now.status === seen.status ? [] : [cashStatusOf(now.status).label]),
    ...(hasSameDriver(now, seen) ? [] : [`tài xế ${now.driver?.name ?? 'chưa có'}`]),
  ];
  return changes.length > 0
    ? `Đơn #${now.id} vừa được cập nhật ở nơi khác: ${changes.join(', ')}`
    : `Đơn #${now.id} vừa được chuyển cho đối tác. Vui lòng xem lại trước khi tiếp tục.`;
}

/** Whether the courier company has the order. Not every answer says where it stands with an order. */
const isHandedOver = ({ ghtk }: CashCollection) =>
  ghtk?.is_sync != null && ghtk.is_sync !== COURIER_SYNC.NOT_YET;

type Step = Pick<Change<CashCollection, CashCollection, true>, 'name' | 'content' | 'isDone' | 'send'>;

const changeOrder = (seen: CashCollection, step: Step) =>
  changeOnce<CashCollection, CashCollection, true>({
    ...step,
    name: `${step.name} of cash order ${seen.id}`,
    look: () => DetailCashCollection(seen),
    seen,
    watch: (order) => [order.status, isHandedOver(order), order.driver?.phone],
    movedOn,
    news: cashNews,
  });

const saysOrder = {
  pick: ({ data }: { data?: { cashCollection?: CashCollection } | null }) =>
    data?.cashCollection?.status ? (true as const) : null,
};

export const cancelOrder = (order: CashCollection, reason: string) =>
  changeOrder(order, {
    name: 'cancellation',
    content: reason,
    isDone: ({ status, canceledReason }) => status === 'canceled' && agrees(canceledReason, reason),
    send: ({ id }) =>
      readCashAnswer(cashCollectionApi.cancelCashCollectOrder({ id, input: { reason } }), saysOrder),
  });

/** Closes an order. The photos that it has already stay with it. */
export const completeOrder = (order: CashCollection, handOver: Omit<CashCompletion, 'status'>) =>
  changeOrder(order, {
    name: 'completion',
    content: handOver,
    isDone: (now) => now.status === 'completed' && holdsHandOver(now, handOver),
    send: ({ id, images: taken }) => {
      const urls = new Set([...(taken ?? []), ...handOver.images].map(({ url }) => url));
      const images = [...urls].map((url) => ({ url }));
      const input: CashCompletion = { ...handOver, images, status: 'completed' };
      return readCashAnswer(cashCollectionApi.continueCompleteOrder({ id, input }), saysOrder);
    },
  });

/** Hands an order to the courier company. */
export const SyncToGHTK = (order: CashCollection) =>
  changeOrder(order, {
    name: 'hand-over to the courier company',
    content: null,
    isDone: isHandedOver,
    send: async ({ id }) =>
      saysDone(await readCashAnswer(cashCollectionApi.syncToGhtk({ id }), { pick: pickData })),
  });
