import type { GraphQLTaggedNode } from 'relay-runtime';

import type { UploadFile } from '@/platform/UploadFile';
import type { TicketEdit, TicketPageRequest } from '@/store/tickets/createTicketSlice';
import type { RequestTicketDetail, RequestTicketRow } from '@/store/tickets/RequestTicketState';
import type { Category } from '@/store/user/ticketFilter';

/**
 * All that the main service does for one kind of request ticket. Lists and details never come from a cache; a change
 * resolves once it was done, with the ticket.
 */
export interface TicketService {
  /** What its requests can be about: a `CategoryQuery`, whatever its root field is called. */
  categories: GraphQLTaggedNode;
  getList: (page: TicketPageRequest) => Promise<readonly RequestTicketRow[] | null | undefined>;
  /** A list with the ticket, or an empty one. */
  getDetail: (ticket: { id: number }) => Promise<readonly RequestTicketDetail[] | null | undefined>;
  create: (request: NewTicket, photos: readonly UploadFile[]) => Promise<{ db_id: number }>;
  edit: (edit: TicketEdit) => Promise<unknown>;
  receive: (receipt: TicketReceipt) => Promise<unknown>;
  complete: (completion: TicketCompletion, photos: readonly UploadFile[]) => Promise<unknown>;
  cancel: (cancellation: TicketNote) => Promise<unknown>;
  rate: (rating: TicketNote & { rate: number }) => Promise<unknown>;
  /** The store agrees that the work is done. */
  confirm?: (confirmation: TicketNote) => Promise<unknown>;
}

/** What each kind's own query for its categories answers. */
export interface CategoryQuery {
  readonly variables: { page?: number | null; limit?: number | null };
  readonly response: {
    readonly categories: readonly (Category & { description?: string | null })[] | null | undefined;
  };
}

export interface NewTicket {
  priority: number;
  /** The ids of the store and of the category. */
  store: number;
  category: number;
  description: string;
  posm_position?: string;
  items?: readonly { product_variant_id: number; description: string }[];
}

interface TicketNote {
  /** The ticket's `db_id`. */
  request: number;
  description?: string;
}

export interface TicketReceipt extends TicketNote {
  type: 'Maintenance' | 'Outsource' | 'Additional';
  contractor: number | null;
  /** "YYYY-MM-DD HH:mm:ss" */
  promise_time: string;
  inventory?: readonly { name: string; quantity: number; code: string }[];
}

export interface TicketCompletion extends TicketNote {
  /** Whole đồng. */
  total_price: number;
}
