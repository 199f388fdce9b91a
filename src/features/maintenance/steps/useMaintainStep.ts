import { useLatest } from '@/data/once/useLatest';
import { useRoute } from '@/navigation/useRoute';

import { maintenanceNews } from '../maintenanceNews';
import type { MaintenanceTicket } from '../MaintenanceTicket';
import { useTicketSteps } from '../useTicketSteps';

export interface MaintainStepParams {
  /** The ticket as its detail shows it. */
  item: MaintenanceTicket;
  /** Goes on from a confirmation. */
  onConfirmSuccess?: () => void;
}

/** The ticket that a step's screen was opened for, as it is now, what can be done with it, and how that ends. */
export function useMaintainStep() {
  const { params, goBack } = useRoute<'MAINTAIN_CONFIRM_SCREEN'>();
  const item = useLatest(maintenanceNews, params.item, 'id');
  return {
    item,
    steps: useTicketSteps(item),
    onSent() {
      goBack();
      params.onConfirmSuccess?.();
    },
  };
}
