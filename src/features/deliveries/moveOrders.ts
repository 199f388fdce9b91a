import { deliveryStatusOf, type DeliveryStatus } from '@/config/deliveryStatus';
import { beforeSending, isRefusal } from '@/data/NoAnswerError';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { GetOrderDetail } from './deliveryApi';
import type { DeliveryOrder } from './DeliveryOrder';

/** A colleague was faster: the order is no longer where this step begins. */
export class OrderMovedError extends ServiceError {
  constructor(readonly order: DeliveryOrder) {
    super(`Đơn #${order.id} vừa được cập nhật: ${deliveryStatusOf(order.status).name}`);
  }
}

async function orderNow({ id, uid }: DeliveryOrder) {
  const order = await GetOrderDetail({ id: uid });
  if (!order) throw new ServiceError(`Không tìm thấy đơn #${id}`);
  return order;
}

async function stopIfMoved(orders: readonly DeliveryOrder[], from: DeliveryStatus) {
  const moved = (await Promise.all(orders.map(orderNow))).find(({ status }) => status !== from);
  if (moved) throw new OrderMovedError(moved);
}

interface Step {
  from: DeliveryStatus;
  to: DeliveryStatus;
  send: () => Promise<unknown>;
}

/** Brings orders from one status to the next, once, and only if nobody else has moved them on meanwhile. */
export const moveOrders = (orders: readonly DeliveryOrder[], { from, to, send }: Step) =>
  sendOnce<readonly DeliveryOrder[]>({
    name: `deliveries ${orders.map(({ uid }) => uid).join()} to ${to}`,
    send: async () => {
      await stopIfMoved(orders, from).catch(beforeSending);
      await send().catch(async (refusal: unknown) => {
        // The reason may be that a colleague was faster just now.
        const reason = isRefusal(refusal)
          ? await stopIfMoved(orders, from).catch((error: unknown) => error)
          : null;
        throw reason instanceof OrderMovedError ? reason : refusal;
      });
      return orders;
    },
    findDone: async () => {
      const now = await Promise.all(orders.map(orderNow));
      return now.every(({ status }) => status === to) ? now : null;
    },
  });
