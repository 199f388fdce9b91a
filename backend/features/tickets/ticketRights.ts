import type { Employee } from '../../world/employees';
import type { Ticket } from './createTickets';
import { ticketKinds } from './ticketKinds';

const [NEW, RECEIVED, COMPLETED] = [0, 1, 2];

export type TicketVerb = 'edit' | 'cancel' | 'informContractor' | 'complete' | 'feedback' | 'confirm';

/** Stores ask, rate and take back; everybody else of the chain receives and completes. */
export function verbsOf({ db_status, feedbacked, kind }: Ticket, { role }: Employee): TicketVerb[] {
  const isStaff = role === 'pharmacist' || role === 'storeManager';
  // The hotline's screens offer no action at all unless rating is among them.
  const rate: TicketVerb[] =
    (db_status === COMPLETED || kind === 'hotline') && !feedbacked ? ['feedback'] : [];
  if (db_status === NEW)
    return ['edit', 'cancel', ...(isStaff ? [] : ['informContractor' as const]), ...rate];
  if (db_status === RECEIVED) return [...(isStaff ? [] : ['edit' as const, 'complete' as const]), ...rate];
  if (db_status === COMPLETED && isStaff && kind === 'maintenance') return ['confirm', ...rate];
  return rate;
}

/** What the employee may do with this very ticket, by the names of the mutations. */
export const permissionsOn = (ticket: Ticket, employee: Employee) =>
  verbsOf(ticket, employee).map((verb) => verb + ticketKinds[ticket.kind].subject);
