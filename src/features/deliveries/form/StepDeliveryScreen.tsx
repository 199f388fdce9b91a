import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { ReasonDialog } from '@/components/dialogs/ReasonDialog';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { addFromCamera } from '@/components/media/addPhotos';
import { areUploaded, type FormPhoto } from '@/components/media/FormPhoto';
import { UploadedPhotoStrip } from '@/components/media/UploadedPhotoStrip';
import { uploadTo } from '@/data/calls/UploadImageApi';
import { agrees } from '@/data/once/agrees';
import { ServiceError } from '@/data/ServiceError';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';

import { CancelOrder, CompleteOrder } from '../deliveryApi';
import type { DeliveryOrder } from '../DeliveryOrder';
import { OrderFacts } from '../steps/OrderFacts';
import { OrderPage } from '../steps/OrderPage';
import { useNextStep } from '../steps/useNextStep';
import { formOf } from './DeliveryForm';
import { faultOfOrder } from './faultOf';
import { completionBody } from './orderBody';
import { useDeliveryForm } from './useDeliveryForm';
import { WindowFields } from './WindowFields';

const upload = uploadTo('cash_collection');

function OrderOnTheRoad({ order }: { order: DeliveryOrder }) {
  const [photos, setPhotos] = useState<readonly FormPhoto[]>([]);
  const state = useDeliveryForm('deliver', formOf(order));
  const [isCancelling, setIsCancelling] = useState(false);
  const nextStep = useNextStep(order);
  const submit = useSubmit();
  const { ask, tell, busy } = useOverlay();
  useConfirmLeave(photos.length > 0 || state.isEdited);

  function complete() {
    if (photos.length === 0) return tell({ message: 'Bạn phải tải ít nhất 1 hình ảnh', button: 'Đồng ý' });
    if (!areUploaded(photos)) return;
    const step = nextStep({
      to: 'COMPLETED',
      async prepare() {
        const form = await state.settle();
        const fault = faultOfOrder(order);
        if (fault) throw new ServiceError(fault);
        return completionBody(form, photos);
      },
      isDone: agrees,
      send: (body) => CompleteOrder(order.uid, body),
    });
    ask({
      message: 'Bạn muốn hoàn thành đơn?',
      yes: 'Xác nhận',
      no: 'Trở lại',
      onYes: () => void submit(step),
    });
  }

  return (
    <>
      <ScrollBody>
        <OrderFacts order={order}>
          <FieldCard>
            <FieldTitle title="Ảnh giao hàng" isForce />
            <UploadedPhotoStrip
              photos={photos}
              onChange={setPhotos}
              upload={upload}
              add={() => addFromCamera({ within: 800, busy })}
              emptyText="Chụp ảnh hàng đã giao"
            />
          </FieldCard>
          <WindowFields state={state} />
        </OrderFacts>
      </ScrollBody>
      <FootBar>
        <Button outlined text="Huỷ đơn" onPress={() => setIsCancelling(true)} />
        <Button text="Hoàn tất" onPress={complete} />
      </FootBar>
      {isCancelling ? (
        <ReasonDialog
          title="Lý do huỷ đơn"
          sendText="Huỷ"
          backText="Trở lại"
          placeholder="Lý do huỷ đơn"
          onClose={() => setIsCancelling(false)}
          submission={(typed) =>
            nextStep({
              to: 'CANCELLED',
              prepare: async () => typed,
              isDone: (now, reason) => agrees(now.canceled_reason, reason),
              send: (reason) => CancelOrder(order.uid, reason),
            })
          }
        />
      ) : null}
    </>
  );
}

/** An order on the road: it ends with photos of the goods at their place, or with a reason why not. */
export const StepDeliveryScreen = () => (
  <OrderPage step="PROCESSING">{(order) => <OrderOnTheRoad order={order} />}</OrderPage>
);
