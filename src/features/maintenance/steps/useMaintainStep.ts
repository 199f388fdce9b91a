import { useRoute } from '@/navigation/useRoute';

import type { MaintenanceTicket } from '../MaintenanceTicket';
import { useTicketSteps } from '../useTicketSteps';

export interface MaintainStepParams {
  /** The ticket as its detail shows it. */
  item: MaintenanceTicket;
  /** Gets the ticket as the step has left it; nothing, when only the service knows how it stands. */
  onRefresh?: (ticket?: MaintenanceTicket) => void;
  /** Goes on from a confirmation. */
  onConfirmSuccess?: () => void;
}

/** The ticket that a step's screen was opened for, what can be done with it, and how that ends. */
export function useMaintainStep() {
  const { params, goBack } = useRoute<'MAINTAIN_CONFIRM_SCREEN'>();
  const { item, onRefresh, onConfirmSuccess } = params;
  return {
    item,
    steps: useTicketSteps(item),
    ends: {
      onSent: (ticket: MaintenanceTicket) => {
        goBack();
        onRefresh?.(ticket);
        onConfirmSuccess?.();
      },
      onFailed: () => onRefresh?.(),
    },
  };
}
