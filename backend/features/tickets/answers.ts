/*
 * Answers the searches, lists and changes for four kinds of store tickets with one set of code.
 * Each kind gets its own query from find, and its mutations are generated from changesOf, so the
 * kinds differ only in their names, categories and rights. Queries read the tickets that ticketsOf
 * gives for the world, limited to those the employee may read.
 */
import { defineFeature } from '../../defineFeature';
import { pageFrom1 } from '../../replies';
import type { Employee, Role } from '../../world/employees';
import { changesOf } from './changeTickets';
import { ticketPriorities, ticketsOf, ticketStatuses, type Ticket } from './createTickets';
import { materials } from './materials';
import { ticketKinds, type TicketKind } from './ticketKinds';
import { mayRead, permissionsOn } from './ticketRights';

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

/**
 * Statuses below this one are still open, so only those tickets can be expired.
 */
const COMPLETED = 2;
const inStore: Role[] = ['pharmacist', 'storeManager', 'areaManager'];

export default defineFeature((world) => {
  const { tickets, categories, contractors } = ticketsOf(world);

  // Fixes the kind first and returns the resolver for it, so a search never shows tickets of
  // another kind.
  const find =
    (kind: TicketKind) =>
    (search: Search, { employee }: { employee: Employee }) => {
      const { id, page, limit, status, category_id, store_id = [], feedbacked } = search;
      // An empty search still takes precedence over code_like, since only null and undefined fall
      // through.
      const text = (search.search ?? search.code_like ?? '').trim().toLowerCase();
      const today = world.now().format('YYYY-MM-DD HH:mm:ss');
      // Filters that are missing let every ticket pass. Creation days are compared as text by
      // their first ten characters, so both bounds include their whole day; '' and '9999' stand in
      // for a missing lower and upper bound.
      const found = tickets.filter(
        (ticket) =>
          ticket.kind === kind &&
          mayRead(ticket, employee) &&
          (id == null || ticket.db_id === id) &&
          (!status || ticketStatuses[ticket.db_status]?.name === status) &&
          (!text || `${ticket.code} ${ticket.description}`.toLowerCase().includes(text)) &&
          (!category_id || ticket.storeMaintenanceCategory.db_id === category_id) &&
          (store_id.length === 0 || store_id.includes(ticket.store.db_id)) &&
          (!search.is_expired || (ticket.db_status < COMPLETED && ticket.need_completed_at < today)) &&
          (feedbacked == null || ticket.feedbacked === feedbacked) &&
          ticket.created_at.slice(0, 10) >= (search.created_at_greater_than_equal ?? '') &&
          ticket.created_at.slice(0, 10) <= (search.created_at_less_than_equal ?? '9999'),
      );
      return pageFrom1(found, page, limit);
    };

  // Without a limit the page is as long as the list, so the caller gets all rows at once.
  const list =
    (rows: readonly object[]) =>
    ({ page, limit }: Search) =>
      pageFrom1(rows, page, limit ?? rows.length);

  // A mutation's name is the verb joined to the kind's subject, and the create permission is built
  // from that same subject. The confirm verb is offered for maintenance only.
  return {
    query: {
      storeMaintenanceRequest: find('maintenance'),
      warehouseIssueRequest: find('warehouse'),
      storeSupportHotlineRequest: find('hotline'),
      storeReportOOSRequest: find('outOfStock'),
      storeMaintenanceCategory: list(categories.maintenance),
      warehouseIssueCategory: list(categories.warehouse),
      storeSupportHotlineCategory: list(categories.hotline),
      storeReportOOSCategory: list(categories.outOfStock),
      storeMaintenanceContractor: list(contractors),
      // Values count from 1, matching how a ticket's priority is turned into its label. Only the
      // last priority is highlighted.
      storeMaintenanceRequestPriority: () =>
        ticketPriorities.map((label, index) => ({
          id: `priority-${index + 1}`,
          value: index + 1,
          label,
          highlight: index === ticketPriorities.length - 1 ? 1 : 0,
        })),
      // Nobody of the made-up chain is a maintainer by trade but the one who answers for its warehouse.
      storeMaintenanceStoreOfEmployee: ({ employee_id }: { employee_id?: string }) =>
        employee_id === world.people.warehouse.employee_id ? world.stores.slice(0, 6) : [],
    },
    mutation: Object.fromEntries(
      (Object.keys(ticketKinds) as TicketKind[]).flatMap((kind) =>
        Object.entries(changesOf(world, kind))
          .filter(([verb]) => verb !== 'confirm' || kind === 'maintenance')
          .map(([verb, answer]) => [verb + ticketKinds[kind].subject, answer]),
      ),
    ),
    rest: { 'GET /store/getInventory': () => materials },
    permissions: Object.fromEntries(
      Object.values(ticketKinds).map(({ subject }) => [`create${subject}`, inStore]),
    ),
    types: {
      StoreMaintenanceRequest: {
        // Worked out for each ticket and the employee who asks, so two people can get different
        // rights on one ticket.
        apiPermissions: (ticket: Ticket, _, { employee }) => permissionsOn(ticket, employee),
      },
    },
  };
});
