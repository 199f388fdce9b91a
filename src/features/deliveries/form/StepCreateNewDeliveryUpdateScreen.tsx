import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { ERP_STATUS_DELIVERY_MAN } from '@/config/deliveryStatus';
import { agrees } from '@/data/once/agrees';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useSubmit } from '@/navigation/useSubmit';
import { useAppSelector } from '@/store/hooks';

import { ReceiveOrder, UpdateOrder } from '../deliveryApi';
import type { DeliveryOrder } from '../DeliveryOrder';
import { DeliveryProgress } from '../steps/DeliveryProgress';
import { OrderFacts } from '../steps/OrderFacts';
import { OrderPage } from '../steps/OrderPage';
import { useNextStep } from '../steps/useNextStep';
import { DeliveryFields } from './DeliveryFields';
import { formOf } from './DeliveryForm';
import { changedBody, holdsOrder } from './orderBody';
import { useDeliveryForm } from './useDeliveryForm';

interface Props {
  order: DeliveryOrder;
}

/** The warehouse system has packed the goods as they were ordered, so nothing can be changed any more. */
function PackedOrder({ order }: Props) {
  const nextStep = useNextStep(order);
  const driver = useAppSelector(({ user }) => user.name);
  const submit = useSubmit();
  const receive = () =>
    submit(
      nextStep({
        to: 'PROCESSING',
        isDone: ({ user }) => agrees(user?.name, driver),
        send: () => ReceiveOrder(order.uid),
      }),
    );
  return (
    <>
      <ScrollBody>
        <OrderFacts order={order} />
      </ScrollBody>
      <FootBar>
        <Button text="Nhận đơn và giao hàng" onPress={() => void receive()} />
      </FootBar>
    </>
  );
}

function OpenOrder({ order }: Props) {
  const state = useDeliveryForm('edit', formOf(order));
  const nextStep = useNextStep(order);
  const driver = useAppSelector(({ user }) => user.name);
  const submit = useSubmit();
  useConfirmLeave(state.isEdited);
  const start = () =>
    submit(
      nextStep({
        to: 'PROCESSING',
        prepare: async () => changedBody(await state.settle(), 'PROCESSING'),
        isDone: (now, body) => holdsOrder(now, body) && agrees(now.user?.name, driver),
        send: (body) => UpdateOrder(order.uid, body),
      }),
    );
  return (
    <>
      <ScrollBody>
        <DeliveryProgress status="NEW" />
        <DeliveryFields state={state} />
      </ScrollBody>
      <FootBar>
        <Button text="Lưu và giao hàng" onPress={() => void start()} />
      </FootBar>
    </>
  );
}

/** A new order, which its driver takes over as it is, or completes and starts. */
export const StepCreateNewDeliveryUpdateScreen = () => (
  <OrderPage step="NEW">
    {(order) =>
      order.erp_status === ERP_STATUS_DELIVERY_MAN.PACKED ? (
        <PackedOrder order={order} />
      ) : (
        <OpenOrder order={order} />
      )
    }
  </OrderPage>
);
