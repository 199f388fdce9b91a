import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { useRealStore } from '@/components/stores/useRealStore';
import { useOnChange } from '@/components/utils/useOnChange';
import type { DeliveryStatus } from '@/config/deliveryStatus';
import { agrees } from '@/data/once/agrees';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { CreateOrder, GetOrders, type OrderBody } from '../deliveryApi';
import type { DeliveryOrder } from '../DeliveryOrder';
import { deliveryNews } from '../moveOrders';
import { DeliveryProgress } from '../steps/DeliveryProgress';
import { DeliveryFields } from './DeliveryFields';
import { holdsText, newForm, storeOf } from './DeliveryForm';
import { holdsOrder, orderBody, saidOrder } from './orderBody';
import { useDeliveryForm } from './useDeliveryForm';

/** Makes a delivery order, which can start at once or wait for its driver. */
export function StepCreateNewDeliveryScreen() {
  const { goBack } = useRoute<'CREATE_NEW_DELIVERY_SCREEN'>();
  const store = useRealStore();
  const driver = useAppSelector(({ user }) => user.name);
  const [blank, setBlank] = useState(() => newForm(store));
  const state = useDeliveryForm('create', blank);
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  useConfirmLeave(holdsText(state.form));
  useReturn(() => setBlank(newForm(store)));
  useOnChange(store?.db_id, () => setBlank((last) => ({ ...last, store: store && storeOf(store) })));

  const create = useCreateOnce<OrderBody, DeliveryOrder>({
    name: 'delivery',
    what: 'đơn',
    idOf: ({ id }) => Number(id),
    loadPage: async (place, sent) => (await GetOrders({ ...place, store_code: sent.store_code })).records,
    saidOf: (sent) => saidOrder(sent, blank),
    isOwn: (order, sent) =>
      order.status !== 'CANCELLED' &&
      holdsOrder(order, saidOrder(sent, blank)) &&
      agrees(order.user?.name, driver),
    send: CreateOrder,
    news: deliveryNews,
  });

  const send = (status: DeliveryStatus) =>
    submit({
      send: async () => create(orderBody(await state.settle(), status)),
      notice: status === 'NEW' ? 'Đã tạo đơn' : 'Đã tạo đơn và bắt đầu giao',
      onSent: ({ uid }) => {
        if (status === 'NEW') goBack();
        else dispatch(actions.replaceScreen({ routeName: 'STEP_DELIVERY_SCREEN', params: { id: uid } }));
      },
    });

  return (
    <BarFrame title="Tạo đơn giao hàng">
      <ScrollBody>
        <DeliveryProgress status="NEW" />
        <DeliveryFields state={state} />
      </ScrollBody>
      <FootBar>
        <Button outlined text="Chỉ tạo đơn" onPress={() => void send('NEW')} />
        <Button text="Giao ngay" onPress={() => void send('PROCESSING')} />
      </FootBar>
    </BarFrame>
  );
}
