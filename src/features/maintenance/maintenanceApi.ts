import { STATUS_MAINTAIN } from '@/config/maintenanceStatus';
import { maintenancesClient, productClient } from '@/data/rest/clients';
import { recordOf, recordsOf } from '@/data/rest/recordsOf';
import { commentsOn } from '@/features/tickets/shared/comments/commentsOn';
import type { TicketSearch } from '@/features/tickets/shared/searchOf';
import { givenRows } from '@/store/lists/givenRows';
import type { StoreRecord } from '@/store/user/Employee';

import type {
  MaintenanceTicket,
  TicketContractor,
  TicketDepartment,
  TicketProduct,
  TicketRequestType,
  TicketTracking,
} from './MaintenanceTicket';

const lang = 'vi';

const list = <Row>(query: string, variables: object) =>
  recordsOf<Row>(maintenancesClient.get({ query, variables }));

export const ListTicketApi = (search: TicketSearch) =>
  list<MaintenanceTicket>('/maintenances', { sort_by: 'id', sort_order: 'desc', lang, ...search });

/** The stores whose tickets an employee looks after. */
export const ListUserStoreApi = (employee_id: string) =>
  list<{ store?: StoreRecord | null }>('/ticket-user-stores', { employee_id, ticket_user_status: 1 });

/** All stores of the chain. */
export const ListStoreApi = () =>
  recordsOf<StoreRecord>(productClient.get({ query: '/store-svc/api/v1/stores?lang=en' }));

export const DetailTicketApi = ({ id }: { id: number }) =>
  recordOf<MaintenanceTicket>(maintenancesClient.get({ query: `/maintenances/${id}`, variables: { lang } }));

export const ListTrackingApi = async (ticket: { ticket_id: number }) =>
  givenRows(await list<TicketTracking>('/trackings', { ...ticket, page: 1, limit: 100 }));

export const ListCategoryApi = (type: { published_status?: number | null }) =>
  list<TicketDepartment>('/maintenances/categories', { ...type, status: 1 });

export const ListContractorsApi = (page: { page: number; limit: number }) =>
  list<TicketContractor>('/contractors', { ...page, status: 1 });

export const ListRequestTypeApi = () => list<TicketRequestType>('/request-types/selects', { status: 1 });

export interface TicketContent {
  category_id: number;
  store_id: number;
  priority_id: number | null;
  description: string | null;
  request_type_id: number;
  order_number: string | null;
  employee_id: string | null;
  products: readonly TicketProduct[];
}

export interface NewTicket extends TicketContent {
  /** The employee ID of who asks. */
  user_id: string;
  images: readonly string[];
}

export const CreateTicketApi = (ticket: NewTicket) =>
  recordOf<MaintenanceTicket>(
    maintenancesClient.post({ query: '/maintenances', variables: { ...ticket, lang } }),
  );

const change = (id: number, step: string, variables: object) =>
  recordOf<MaintenanceTicket>(maintenancesClient.put({ query: `/maintenances/${id}${step}`, variables }));

export const EditTicketApi = (id: number, content: TicketContent) => change(id, '', { ...content, lang });

export interface TicketReceipt {
  /** With its offset: "2024-05-01T14:30:00+07:00". */
  promise_time: string;
  description: string;
  type: number;
  contractor_id: number | null;
}

export const ReceiveTicketApi = (id: number, receipt: TicketReceipt) =>
  change(id, '/receive', { ...receipt, status: STATUS_MAINTAIN.STATUS_INFORMED_CONTRACTOR });

export interface TicketResult {
  description?: string;
  /** The addresses of the photos. */
  urls: readonly string[];
}

const resultOf = ({ description, urls }: TicketResult) => ({ description, image: { type: 0, urls }, lang });

export const CompleteTicketApi = (id: number, result: TicketResult) =>
  change(id, '/complete', { ...resultOf(result), status: STATUS_MAINTAIN.STATUS_RESOLVED });

export const ConfirmTicketApi = (id: number, result: TicketResult) =>
  change(id, '/confirm', { ...resultOf(result), status: STATUS_MAINTAIN.STATUS_STORE_CONFIRM });

export const CancelTicketApi = (id: number, description: string) =>
  change(id, '/cancel', { description, status: STATUS_MAINTAIN.STATUS_CANCELLED, lang });

export const RejectTicketApi = (id: number, description: string) =>
  change(id, '/reject', { description, status: STATUS_MAINTAIN.STATUS_REJECT });

export const FeedbackTicketApi = (id: number, rating: { rate: number; description: string }) =>
  recordOf<MaintenanceTicket>(
    maintenancesClient.post({
      query: `/maintenances/${id}/feedback`,
      variables: { ...rating, ticket_id: id, lang },
    }),
  );

export const maintenanceComments = commentsOn(maintenancesClient, '/maintenances', { lang });
