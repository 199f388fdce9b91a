import { useRef } from 'react';

import type { DeliveryStatus } from '@/config/deliveryStatus';
import { useRoute } from '@/navigation/useRoute';
import type { Submission } from '@/navigation/useSubmit';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { DeliveryOrder } from '../DeliveryOrder';
import { moveOrders, OrderMovedError } from '../moveOrders';
import { screenOfStep } from '../stepOf';

/** Puts the screen of an order's step in place of this one, and has the list below renewed. */
export function useOpenStep() {
  const { onRefresh } = useRoute<'STEP_DELIVERY_SCREEN'>().params;
  const whenOnTop = useWhenOnTop();
  const dispatch = useAppDispatch();
  return (order: Pick<DeliveryOrder, 'uid' | 'status'>, isFromDelivery = false) => {
    onRefresh?.();
    const routeName = screenOfStep(order);
    if (!routeName) return;
    const params = { id: order.uid, onRefresh, isFromDelivery };
    whenOnTop(() => dispatch(actions.replaceScreen({ routeName, params })));
  };
}

interface Step<Content> {
  to: DeliveryStatus;
  /** Gives what is sent with it; rejects where something is missing. */
  prepare?: () => Promise<Content>;
  send: (content: Content) => Promise<unknown>;
}

const notices: Partial<Record<DeliveryStatus, string>> = {
  PROCESSING: 'Đã bắt đầu giao đơn',
  CANCELLED: 'Đã huỷ đơn',
};

/** Takes an order to its next step, and the employee with it; to where it is now, if a colleague was faster. */
export function useNextStep(order: DeliveryOrder) {
  const openStep = useOpenStep();
  /** What was really sent last. */
  const sent = useRef<string>(undefined);
  return <Content = undefined>({ to, prepare, send }: Step<Content>): Submission<unknown> => ({
    send: async () => {
      const content = (await prepare?.()) as Content;
      const text = JSON.stringify(content);
      await moveOrders([order], {
        from: order.status as DeliveryStatus,
        to,
        send: () => {
          sent.current = text;
          return send(content);
        },
      });
      // An earlier sending, thought to be lost, has done it without what was changed since.
      if (sent.current !== text) throw new OrderMovedError({ ...order, status: to });
    },
    notice: notices[to],
    onSent: () => openStep({ ...order, status: to }, to === 'COMPLETED'),
    onFailed: (error) => {
      if (error instanceof OrderMovedError) openStep(error.order);
    },
  });
}
