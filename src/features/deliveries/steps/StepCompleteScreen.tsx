import { useState } from 'react';

import { useRoute } from '@/navigation/useRoute';

import type { DeliveryStepParams } from '../stepOf';
import { DeliverySuccessModal } from './DeliverySuccessModal';
import { FinishedOrder } from './FinishedOrder';

export interface CompleteStepParams extends DeliveryStepParams {
  /** The employee has just delivered it. */
  isFromDelivery?: boolean;
}

export function StepCompleteScreen() {
  const { isFromDelivery = false } = useRoute<'STEP_COMPLETE_SCREEN'>().params;
  const [isPraised, setIsPraised] = useState(isFromDelivery);
  return (
    <>
      <FinishedOrder step="COMPLETED" />
      {isPraised ? <DeliverySuccessModal onRequestClose={() => setIsPraised(false)} /> : null}
    </>
  );
}
