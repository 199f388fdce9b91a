import dayjs from 'dayjs';

import type { TicketEdit } from '@/store/tickets/createTicketSlice';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';

/** Whether the ticket is as the edit was to make it. */
export const holdsEdit = (
  ticket: RequestTicketDetail,
  { category, promise_time, note, priority }: Omit<TicketEdit, 'request'>,
) =>
  (category === null || ticket.storeMaintenanceCategory?.db_id === category) &&
  dayjs(ticket.promise_time).isSame(promise_time, 'minute') &&
  (ticket.note ?? '') === (note ?? '') &&
  (priority === null || ticket.priority === priority);
