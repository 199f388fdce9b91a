import type { Employee } from '../../world/employees';
import type { Ticket } from './createTickets';
import { ticketKinds } from './ticketKinds';

const [NEW, RECEIVED, COMPLETED, CANCELLED, CONFIRMED] = [0, 1, 2, 3, 4];

/** Stores ask; everybody else of the chain answers for it. */
export const sideOf = ({ role }: Employee) =>
  role === 'pharmacist' || role === 'storeManager' ? 'store' : 'handler';

/** At which statuses either side may do something with a ticket. */
const statusesFor = {
  edit: { store: [NEW], handler: [NEW, RECEIVED] },
  cancel: { store: [NEW], handler: [NEW] },
  informContractor: { store: [], handler: [NEW] },
  complete: { store: [], handler: [RECEIVED] },
  confirm: { store: [COMPLETED], handler: [] },
  feedback: { store: [COMPLETED, CONFIRMED], handler: [] },
} satisfies Record<string, Record<ReturnType<typeof sideOf>, number[]>>;

export type TicketVerb = keyof typeof statusesFor;

/** Whoever helps out in another store still sees what they asked for there. */
export const mayRead = ({ store, user }: Ticket, { db_id, stores }: Employee) =>
  stores.length === 0 || stores.includes(store) || user.db_id === db_id;

/** Why the employee can't do this with the ticket; nothing if they can. */
export function reasonAgainst(verb: TicketVerb, ticket: Ticket, employee: Employee) {
  const statuses: number[] = statusesFor[verb][sideOf(employee)];
  const isKnown = verb !== 'confirm' || ticket.kind === 'maintenance';
  if (!isKnown || statuses.length === 0 || !mayRead(ticket, employee)) {
    return 'Bạn không có quyền thực hiện thao tác này';
  }
  if (ticket.db_status === CANCELLED) return 'Yêu cầu này đã bị huỷ';
  if (verb === 'feedback' && ticket.feedbacked) return 'Yêu cầu này đã được đánh giá';
  if (!statuses.includes(ticket.db_status)) {
    return `Yêu cầu đang ở trạng thái "${ticket.status}" nên không thực hiện được thao tác này`;
  }
  return null;
}

const verbs = Object.keys(statusesFor) as TicketVerb[];

/** What the employee may do with this very ticket, by the names of the mutations. */
export const permissionsOn = (ticket: Ticket, employee: Employee) =>
  verbs
    .filter((verb) =>
      // The hotline's screens offer no action at all unless rating is among them.
      verb === 'feedback' && ticket.kind === 'hotline'
        ? !ticket.feedbacked
        : reasonAgainst(verb, ticket, employee) === null,
    )
    .map((verb) => verb + ticketKinds[ticket.kind].subject);
