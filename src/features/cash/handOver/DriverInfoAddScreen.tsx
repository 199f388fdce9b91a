import { Button } from '@/components/buttons/Button';
import { StepIndicator } from '@/components/details/StepIndicator';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { areUploaded } from '@/components/media/FormPhoto';
import { useRoute } from '@/navigation/useRoute';
import type { NewCashCollection } from '@/store/cash/CashCollection';

import { CASH_STEPS } from '../CASH_STEPS';
import type { CashUser } from '../cashTexts';
import type { CashCreation } from '../create/useCashCreation';
import { useOrderCreation } from '../create/useOrderCreation';
import type { HandOverDraft } from './HandOverDraft';
import { HandOverFields } from './HandOverFields';
import { handOverInput, useHandOver } from './useHandOver';

export interface HandOverParams {
  params: {
    /** The order as it was counted in the form. */
    data: NewCashCollection;
    /** The form's own way to create it, which knows what the form has sent before. */
    creation: CashCreation;
    user?: CashUser;
    handOver: HandOverDraft;
    /** The form keeps what is said here. */
    onHandOver: (draft: HandOverDraft) => void;
    /** Closes the form. */
    goBack: () => void;
  };
}

/** Creates a new order together with the courier who takes its money. All of that may also follow later. */
export function DriverInfoAddScreen() {
  const { params, goBack } = useRoute<'DRIVER_INFO_ADD_SCREEN'>();
  const { data, creation, user, handOver: start, onHandOver, goBack: closeForm } = params.params;
  const handOver = useHandOver({ storeCode: data.storeCode, start, onChange: onHandOver });
  const { createOrder, dialogs } = useOrderCreation({
    creation,
    user,
    onEnd: () => {
      goBack();
      closeForm();
    },
  });

  function create() {
    const { photos } = handOver;
    if (areUploaded(photos)) createOrder({ ...data, ...handOverInput(handOver, photos) });
  }

  return (
    <BarFrame title="Chuyển giao">
      <ScrollBody>
        <StepIndicator steps={CASH_STEPS} current={1} />
        <HandOverFields handOver={handOver} />
      </ScrollBody>
      <FootBar>
        <Button text="Tạo đơn" disabled={handOver.storePartner.isLoading} onPress={create} />
      </FootBar>
      {dialogs}
    </BarFrame>
  );
}
