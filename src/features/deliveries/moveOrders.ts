import { deliveryStatusOf, type DeliveryStatus } from '@/config/deliveryStatus';
import { agrees } from '@/data/once/agrees';
import { changeOnce, type Change } from '@/data/once/changeOnce';
import { GoneError } from '@/data/once/GoneError';
import { isSame } from '@/data/once/isSame';
import { newsOf } from '@/data/once/newsOf';

import { GetOrderDetail } from './deliveryApi';
import type { DeliveryOrder } from './DeliveryOrder';

export const deliveryNews = newsOf<DeliveryOrder>();

async function orderNow({ id, uid }: DeliveryOrder) {
  const order = await GetOrderDetail({ id: uid });
  if (!order) throw new GoneError(`Không tìm thấy đơn #${id}`);
  return order;
}

/** All that a driver sees of an order before it ends. */
const factsOf = ({
  status,
  erp_status,
  type,
  order_number,
  note,
  store,
  asm,
  user,
  transfer_order,
  customer_order,
}: DeliveryOrder) => ({
  status,
  erp_status,
  type,
  order_number,
  note,
  store,
  asm,
  driver: user?.name,
  transfer_order,
  customer_order,
});

function changeOf({ id, status, user }: DeliveryOrder, seen: DeliveryOrder) {
  const isStill = status === seen.status;
  // Who wanted to deliver it would take the new status alone for their own success.
  if (status === 'PROCESSING' && user?.name && !(isStill && isSame(user.name, seen.user?.name)))
    return `Đơn #${id} đang do ${user.name} giao.`;
  return isStill
    ? `Thông tin đơn #${id} vừa thay đổi. Vui lòng xem lại trước khi tiếp tục.`
    : `Đơn #${id} vừa được cập nhật ở nơi khác: ${deliveryStatusOf(status).name}`;
}

interface Step extends Pick<Change<DeliveryOrder, DeliveryOrder>, 'content' | 'isDone' | 'send'> {
  to: DeliveryStatus;
}

/** Takes an order to its next step. */
export const moveOrder = (seen: DeliveryOrder, { to, isDone, ...step }: Step) =>
  changeOnce<DeliveryOrder, DeliveryOrder>({
    ...step,
    name: `delivery ${seen.uid} to ${to}`,
    look: () => orderNow(seen),
    seen,
    watch: factsOf,
    isDone: (now, mark) => now.status === to && isDone(now, mark),
    movedOn: changeOf,
    news: deliveryNews,
  });

/** Takes several orders on the road, as their driver has them in the list: that knows less of them. */
export const startOrders = (
  seen: readonly DeliveryOrder[],
  driver: string | undefined,
  send: () => Promise<true | null>,
) =>
  changeOnce<readonly DeliveryOrder[], readonly DeliveryOrder[], true>({
    name: `start of deliveries ${seen.map(({ uid }) => uid).join()}`,
    content: null,
    look: () => Promise.all(seen.map(orderNow)),
    seen,
    watch: (orders) =>
      orders.map(({ uid, status, type, order_number }) => ({ uid, status, type, order_number })),
    isDone: (now) => now.every(({ status, user }) => status === 'PROCESSING' && agrees(user?.name, driver)),
    movedOn: (now) => {
      const place = now.findIndex(({ status }, index) => status !== seen[index]!.status);
      return changeOf(now[Math.max(place, 0)]!, seen[Math.max(place, 0)]!);
    },
    news: { tell: () => deliveryNews.tell() },
    send,
  });
