import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';

/** The rating, then what happened to the request. */
export const historyOf = ({ storeMaintenanceFeedback, storeMaintenanceTrackings }: RequestTicketDetail) => [
  storeMaintenanceFeedback,
  ...(storeMaintenanceTrackings ?? []),
];
