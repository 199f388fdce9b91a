import { deliveryStatusOf, type DeliveryStatus } from '@/config/deliveryStatus';
import { NoAnswerError } from '@/data/NoAnswerError';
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

/** Without an answer to this question nothing is sent, so there is nothing that may have been done. */
function beforeSending(error: unknown): never {
  throw error instanceof NoAnswerError ? new NoAnswerError(error.message, true) : error;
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
      const now = await Promise.all(orders.map(orderNow)).catch(beforeSending);
      const moved = now.find(({ status }) => status !== from);
      if (moved) throw new OrderMovedError(moved);
      await send();
      return orders;
    },
    findDone: async () => {
      const now = await Promise.all(orders.map(orderNow));
      return now.every(({ status }) => status === to) ? now : null;
    },
  });
