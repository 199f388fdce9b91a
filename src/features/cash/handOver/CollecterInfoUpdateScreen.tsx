import { Button } from '@/components/buttons/Button';
import { StepIndicator } from '@/components/details/StepIndicator';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { areUploaded } from '@/components/media/FormPhoto';
import { cashNews } from '@/data/calls/cashNews';
import { completeOrder } from '@/data/calls/changeCashOrder';
import { MovedOnError } from '@/data/once/MovedOnError';
import { useLatest } from '@/data/once/useLatest';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import type { CashCollection } from '@/store/cash/CashCollection';

import { CASH_STEPS } from '../CASH_STEPS';
import { isOpenOrder } from '../cashTexts';
import { HandOverFields } from './HandOverFields';
import { handOverInput, useHandOver, type HandOver } from './useHandOver';

export interface CompletionParams {
  params: {
    data: CashCollection;
    /** Closes the order's page below. */
    goBack: () => void;
  };
}

/** What was said of the courier when the order was created. */
const knownOf = ({ partner = null, driver = null }: CashCollection) => ({
  partner,
  driver: driver && { ...driver, partnerId: partner?.id },
  photos: [],
});

function faultOf({ driver, partner, photos }: HandOver, taken: readonly string[]) {
  if (!driver) return 'Vui lòng nhập tên tài xế';
  if (photos.length + taken.length === 0) return 'Vui lòng chụp it nhất 1 tấm hình minh họa';
  return partner ? null : 'Vui lòng chọn đối tác';
}

/** Closes an order: a named driver has taken the money, and the photos prove it. */
export function CollecterInfoUpdateScreen() {
  const { params, goBack } = useRoute<'CollecterInfoUpdateScreen'>();
  const { data, goBack: closeOrder } = params.params;
  const order = useLatest(cashNews, data, 'id');
  const { ghtk, storeCode } = order;
  const handOver = useHandOver({ storeCode, ghtk, start: knownOf(order) });
  const taken = (order.images ?? []).map(({ url }) => url);
  const { tell } = useOverlay();
  const submit = useSubmit();
  useConfirmLeave(handOver.isEdited);

  function leave() {
    goBack();
    closeOrder();
  }

  function complete() {
    const { photos } = handOver;
    const fault = faultOf(handOver, taken);
    if (fault) return tell({ message: fault, button: 'OK' });
    if (!areUploaded(photos)) return;
    void submit({
      send: () => completeOrder(order, handOverInput(handOver, photos)),
      notice: 'Đã hoàn thành đơn !!',
      onSent: leave,
      failure: { fallback: 'Hoàn thành đơn không thành công' },
      onFailed: (error) => {
        // Where nothing is left to hand over, the page below shows how the order stands.
        if (error instanceof MovedOnError && !(error.now && isOpenOrder(error.now as CashCollection)))
          goBack();
      },
    });
  }

  return (
    <BarFrame title="Hoàn tất">
      <ScrollBody>
        <StepIndicator steps={CASH_STEPS} current={1} />
        <HandOverFields isForce handOver={handOver} taken={taken} trackingId={ghtk?.tracking_id} />
      </ScrollBody>
      <FootBar>
        <Button text="Hoàn thành đơn" onPress={complete} />
      </FootBar>
    </BarFrame>
  );
}
