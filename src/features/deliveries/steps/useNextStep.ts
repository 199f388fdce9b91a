import type { DeliveryStatus } from '@/config/deliveryStatus';
import { MovedOnError } from '@/data/once/MovedOnError';
import type { Submission } from '@/navigation/useSubmit';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { DeliveryOrder } from '../DeliveryOrder';
import { moveOrder } from '../moveOrders';
import { screenOfStep } from '../stepOf';

/** Puts the screen of an order's step in place of this one. */
export function useOpenStep() {
  const whenOnTop = useWhenOnTop();
  const dispatch = useAppDispatch();
  return (order: Pick<DeliveryOrder, 'uid' | 'status'>, isFromDelivery = false) => {
    const routeName = screenOfStep(order);
    if (!routeName) return;
    const params = { id: order.uid, isFromDelivery };
    whenOnTop(() => dispatch(actions.replaceScreen({ routeName, params })));
  };
}

interface Step<Content> {
  to: DeliveryStatus;
  /** Gives what is sent with it; rejects where something is missing. */
  prepare?: () => Promise<Content>;
  send: (content: Content) => Promise<DeliveryOrder | null>;
  /** Whether the order holds all that was sent with it. */
  isDone: (now: DeliveryOrder, content: Content) => boolean;
}

const notices: Partial<Record<DeliveryStatus, string>> = {
  PROCESSING: 'Đã bắt đầu giao đơn',
  CANCELLED: 'Đã huỷ đơn',
};

/** Takes an order to its next step, and the employee with it; to where it is now, if a colleague was faster. */
export const useNextStep = (order: DeliveryOrder) => {
  const openStep = useOpenStep();
  return <Content = null>({ to, prepare, send, isDone }: Step<Content>): Submission<DeliveryOrder> => ({
    async send() {
      const content = ((await prepare?.()) ?? null) as Content;
      return moveOrder(order, {
        to,
        content,
        isDone: (now) => isDone(now, content),
        send: () => send(content),
      });
    },
    notice: notices[to],
    onSent: (moved) => openStep(moved, to === 'COMPLETED'),
    onFailed(error) {
      const now = error instanceof MovedOnError ? (error.now as DeliveryOrder) : order;
      if (now.status !== order.status) openStep(now);
    },
  });
};
