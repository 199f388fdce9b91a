import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import type { DeliveryStatus } from '@/config/deliveryStatus';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';

import { GetOrderDetail } from '../deliveryApi';
import type { DeliveryOrder } from '../DeliveryOrder';
import { deliveryNews } from '../moveOrders';
import { useOpenStep } from './useNextStep';

interface Props {
  /** The step that the screen is for. An order that has left it is shown where it is now. */
  step: DeliveryStatus;
  /** Draws the order, with what can be done at the foot. */
  children: (order: DeliveryOrder) => ReactNode;
}

/** One order, at one of its steps. */
export function OrderPage({ step, children }: Props) {
  const { id } = useRoute<'STEP_DELIVERY_SCREEN'>().params;
  const query = useCallQuery(GetOrderDetail, { id });
  const order = query.data;
  const isHere = order?.status === step;
  const openStep = useOpenStep();
  const follow = useEffectEvent(() => {
    if (!order || isHere) return;
    // The list below was loaded before that.
    deliveryNews.tell(order);
    openStep(order);
  });
  useEffect(() => follow(), [order]);
  // The store may have cancelled it while its driver was on the road.
  useReturn(query.reload);
  // Whoever moves it on also opens its next step.
  useNews(deliveryNews, (now) => {
    if (!now) query.reload();
    else if (now.uid === id && now.status === step) query.takeOver(now);
  });

  return (
    <BarFrame title={order ? `Đơn #${order.id}` : 'Đơn giao hàng'}>
      {order && isHere ? (
        children(order)
      ) : (
        <RecordView query={query} record={null} emptyText="Không tìm thấy đơn giao hàng">
          {() => null}
        </RecordView>
      )}
    </BarFrame>
  );
}
