/*
 * Answers the REST calls for maintenance tickets and sets out which roles have which permissions.
 * Lists and single tickets go out through ticketRecord, while changes are left to the functions of
 * changesOf, some of which become PUT routes under their own names. The comment routes come from
 * commentAnswers, which gets its access to the tickets through callbacks. Categories, request
 * types, contractors and stores are plain lookups beside these.
 */
import { defineFeature } from '../../defineFeature';
import { pageFrom1, record, records, Refusal } from '../../replies';
import { ticketsOf } from '../tickets/createTickets';
import { changesOf } from './changeMaintenances';
import { commentAnswers } from './commentAnswers';
import { CANCELLED, CONFIRMED, maintenancesOf } from './createMaintenances';
import { mayRead, permissionFor, rights } from './maintenanceRights';
import { requestTypesOf } from './requestTypes';
import { ticketRecord } from './ticketRecord';

/**
 * Query values arrive as text, so IDs and states are turned into numbers before they are compared.
 */
interface Search {
  page?: string;
  limit?: string;
  code?: string;
  store_codes?: string;
  created_at_gte?: string;
  created_at_lte?: string;
  category_id?: string;
  status?: string;
}

interface Page {
  ticket_id: string;
  page?: string;
  limit?: string;
}

/** The service behind the tile "Bảo trì". */
export default defineFeature((world) => {
  const tickets = maintenancesOf(world);
  const { departments, requestTypes } = requestTypesOf(world);
  // Whatever isn't named here lands in steps and becomes a PUT route ending in its key. A function
  // added to changesOf that is no such handler has to be taken out here too.
  const { find, create, edit, feedback, ...steps } = changesOf(world);

  return {
    permissions: {
      [permissionFor('create')]: ['pharmacist', 'storeManager', 'areaManager'],
      ...Object.fromEntries(Object.entries(rights).map(([verb, { roles }]) => [permissionFor(verb), roles])),
    },
    rest: {
      'GET /maintenances/maintenances'(search: Search, { employee }) {
        // An empty text counts as no filter; splitting it would give a list with one empty code
        // instead.
        const codes = search.store_codes ? search.store_codes.split(',') : null;
        // A ticket has to meet all the conditions, and a filter left out lets it through. Status
        // is tested against undefined, so that '0' still filters. The first ten characters of
        // created_at are the day, so a ticket made late on the last day is still found.
        const found = tickets.filter(
          (ticket) =>
            mayRead(ticket, employee) &&
            ticket.code.includes(search.code ?? '') &&
            (!codes || codes.includes(ticket.store.code)) &&
            (!search.category_id || ticket.department.id === Number(search.category_id)) &&
            (search.status === undefined || ticket.status === Number(search.status)) &&
            ticket.created_at.slice(0, 10) >= (search.created_at_gte ?? '') &&
            ticket.created_at.slice(0, 10) <= (search.created_at_lte ?? '9999'),
        );
        // Pages first, so that records are built just for the tickets that go out.
        return records(
          pageFrom1(found, search.page, search.limit).map((ticket) => ticketRecord(world, ticket)),
        );
      },
      'GET /maintenances/maintenances/:id': ({ id }: { id: string }, call) =>
        record(ticketRecord(world, find(id, call))),
      'GET /maintenances/trackings': ({ ticket_id, page, limit }: Page, call) =>
        records(
          pageFrom1(find(ticket_id, call).trackings, page, limit).map(({ employee, ...tracking }) => ({
            ...tracking,
            employee: { employee_id: employee.employee_id, name: employee.name, avatar: employee.avatar },
          })),
        ),

      'POST /maintenances/maintenances': create,
      'PUT /maintenances/maintenances/:id': edit,
      'POST /maintenances/maintenances/:id/feedback': feedback,
      ...Object.fromEntries(
        Object.entries(steps).map(([verb, answer]) => [`PUT /maintenances/maintenances/:id/${verb}`, answer]),
      ),

      ...commentAnswers(world, {
        service: '/maintenances',
        tickets: 'maintenances',
        // Goes through find with the caller, so comments follow the same lookup as the ticket
        // itself.
        commentsOf: (id, call) => find(id, call).comments,
        checkOpen(id, call) {
          const { status } = find(id, call);
          // These two states end a ticket; in any other state this check lets the comment pass.
          if (status === CANCELLED || status === CONFIRMED) {
            throw new Refusal('Yêu cầu này đã kết thúc, không nhận thêm bình luận');
          }
        },
      }),

      'GET /maintenances/maintenances/categories': ({ published_status }: { published_status?: string }) =>
        records(
          departments.filter(
            (department) => !published_status || department.published_status === Number(published_status),
          ),
        ),
      'GET /maintenances/request-types/selects': () => records(requestTypes),
      'GET /maintenances/contractors': ({ page, limit }: Page) =>
        records(
          pageFrom1(ticketsOf(world).contractors, page, limit).map(({ db_id, name }) => ({
            id: db_id,
            name,
            description: '',
          })),
        ),

      // Who answers for the warehouse also looks after the repairs of some stores.
      'GET /maintenances/ticket-user-stores': ({ employee_id }: { employee_id: string }) =>
        records(
          employee_id === world.people.warehouse.employee_id
            ? world.stores.slice(0, 6).map((store) => ({ store }))
            : [],
        ),
      'GET /product/store-svc/api/v1/stores': () =>
        records(world.stores.map(({ db_id, ...store }) => ({ ...store, id: db_id }))),
    },
  };
});
