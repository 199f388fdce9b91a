import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import { ticketPriorities, ticketsOf, ticketStatuses, type Ticket } from './createTickets';
import { ticketKinds, type TicketKind } from './ticketKinds';

interface Search {
  id?: number;
  page?: number;
  limit?: number;
  status?: string | null;
  search?: string;
  code_like?: string;
  category_id?: number;
  store_id?: number[];
  is_expired?: boolean;
  created_at_greater_than_equal?: string | null;
  created_at_less_than_equal?: string | null;
  feedbacked?: boolean;
}

interface Edit {
  request: number;
  category?: number | null;
  promise_time: string;
  note?: string;
  priority?: number;
}

const [NEW, RECEIVED, COMPLETED] = [0, 1, 2];

/** Stores ask, rate and take back; everybody else of the chain receives and completes. */
function verbsOf({ db_status, feedbacked, kind }: Ticket, { role }: Employee): string[] {
  const isStaff = role === 'pharmacist' || role === 'storeManager';
  // The hotline's screens offer no action at all unless rating is among them.
  const rate = (db_status === COMPLETED || kind === 'hotline') && !feedbacked ? ['feedback'] : [];
  if (db_status === NEW) return ['edit', 'cancel', ...(isStaff ? [] : ['informContractor']), ...rate];
  if (db_status === RECEIVED) return [...(isStaff ? [] : ['edit', 'complete']), ...rate];
  if (db_status === COMPLETED && isStaff && kind === 'maintenance') return ['confirm', ...rate];
  return rate;
}

const permissionsOn = (ticket: Ticket, employee: Employee) =>
  verbsOf(ticket, employee).map((verb) => verb + ticketKinds[ticket.kind].subject);

const mayRead = ({ store }: Ticket, { stores }: Employee) => stores.length === 0 || stores.includes(store);

export default defineFeature((world) => {
  const { tickets, categories } = ticketsOf(world);

  const find =
    (kind: TicketKind) =>
    (search: Search, { employee }: { employee: Employee }) => {
      const { id, page, limit, status, category_id, store_id = [], feedbacked } = search;
      const text = (search.search ?? search.code_like ?? '').trim().toLowerCase();
      const today = world.now().format('YYYY-MM-DD HH:mm:ss');
      const found = tickets.filter(
        (ticket) =>
          ticket.kind === kind &&
          mayRead(ticket, employee) &&
          (id == null || ticket.db_id === id) &&
          (!status || ticketStatuses[ticket.db_status]?.name === status) &&
          (!text || `${ticket.code} ${ticket.description}`.toLowerCase().includes(text)) &&
          (!category_id || ticket.storeMaintenanceCategory.db_id === category_id) &&
          (store_id.length === 0 || store_id.includes(ticket.store.db_id)) &&
          (!search.is_expired || (ticket.db_status <= RECEIVED && ticket.need_completed_at < today)) &&
          (feedbacked == null || ticket.feedbacked === feedbacked) &&
          ticket.created_at.slice(0, 10) >= (search.created_at_greater_than_equal ?? '') &&
          ticket.created_at.slice(0, 10) <= (search.created_at_less_than_equal ?? '9999'),
      );
      return pageFrom1(found, page, limit);
    };

  const edit =
    (kind: TicketKind) =>
    ({ request, category, promise_time, note, priority }: Edit, { employee }: { employee: Employee }) => {
      const ticket = tickets.find(({ kind: own, db_id }) => own === kind && db_id === request);
      if (!ticket || !verbsOf(ticket, employee).includes('edit')) {
        throw new Refusal('Yêu cầu này không còn sửa được');
      }
      const chosen = categories[kind].find(({ db_id }) => db_id === category);
      return Object.assign(ticket, {
        storeMaintenanceCategory: chosen ?? ticket.storeMaintenanceCategory,
        promise_time,
        note: note ?? ticket.note,
        priority: priority ?? ticket.priority,
        priority_label: ticketPriorities[(priority ?? ticket.priority) - 1],
      });
    };

  return {
    query: {
      storeMaintenanceRequest: find('maintenance'),
      warehouseIssueRequest: find('warehouse'),
      storeSupportHotlineRequest: find('hotline'),
      storeReportOOSRequest: find('outOfStock'),
    },
    mutation: {
      editStoreMaintenanceRequest: edit('maintenance'),
      editWarehouseIssueRequest: edit('warehouse'),
      editStoreSupportHotlineRequest: edit('hotline'),
      editStoreReportOOSRequest: edit('outOfStock'),
    },
    types: {
      StoreMaintenanceRequest: {
        apiPermissions: (ticket: Ticket, _, { employee }) => permissionsOn(ticket, employee),
      },
    },
  };
});
