import { storeSupportHotlineClient as client } from '@/data/rest/clients';
import { recordOf, recordsOf } from '@/data/rest/recordsOf';
import { givenRows } from '@/store/lists/givenRows';

import { commentsOn } from '../comments/commentsOn';
import type { TicketSearch } from '../searchOf';

/** One request to the hotline, as its own service tells it. */
export interface HotlineTicket {
  /** The main service has it under the same number. */
  id: number;
  code?: string | null;
  status: number;
  /** The status in the service's words. */
  status_label?: string | null;
  images?: readonly string[] | null;
  store?: { code?: string | null; name?: string | null; address?: string | null } | null;
  employee?: { name?: string | null; avatar?: string | null } | null;
  need_completed_at?: string | null;
  created_at?: string | null;
  description?: string | null;
  note?: string | null;
  priority?: string | null;
  /** What the employee may do with this very ticket. */
  apiPermissions?: readonly string[] | null;
  storeMaintenanceContractor?: { name: string } | null;
  promise_time?: string | null;
  storeMaintenanceInventories?: readonly { name: string; quantity: number }[] | null;
  total_price?: number | null;
}

interface HotlineTicketTracking {
  status: number;
  created_at?: string | null;
  employee?: HotlineTicket['employee'];
  rate?: number | null;
  description?: string | null;
  images?: readonly string[] | null;
}

/** A product that the request asks for. */
export interface HotlineTicketProduct {
  id: number;
  sku?: string | null;
  name?: string | null;
  unit?: string | null;
  quantity?: number | null;
  /** How many the buyers agree to. */
  buyer_quantity?: number | null;
  /** How many the store then wants. */
  store_quantity?: number | null;
  price?: number | null;
  amount?: number | null;
}

interface Id {
  id: number;
}

export const ListTicketApi = (search: TicketSearch) =>
  recordsOf<HotlineTicket>(
    client.get({
      query: '/hotlines',
      variables: { sort_by: 'id', sort_order: 'desc', lang: 'vi', ...search },
    }),
  );

export const DetailTicketApi = ({ id }: Id) =>
  recordOf<HotlineTicket>(client.get({ query: `/hotlines/${id}` }));

export const ListTicketTrackingApi = async (ticket: { ticket_id: number }) =>
  givenRows(
    await recordsOf<HotlineTicketTracking>(
      client.get({ query: '/trackings', variables: { ...ticket, page: 1, limit: 100 } }),
    ),
  );

export const GetProductsApi = ({ id }: Id) =>
  recordsOf<HotlineTicketProduct>(client.get({ query: `/hotlines/${id}/products` }));

export const StoreConfirmApi = (id: number, products: readonly { id: number; store_quantity: number }[]) =>
  recordOf<HotlineTicket>(client.put({ query: `/hotlines/${id}/store-confirms`, variables: { products } }));

export interface GoodsReceipt {
  status: number;
  image: { type: 0; urls: readonly string[] };
}

export const UpdateStatusApi = (id: number, receipt: GoodsReceipt) =>
  recordOf<HotlineTicket>(client.put({ query: `/hotlines/${id}/update-status?lang=vi`, variables: receipt }));

export const UpdateImageApi = (id: number, receipt: GoodsReceipt) =>
  recordOf<HotlineTicket>(client.put({ query: `/hotlines/${id}/update-images`, variables: receipt }));

export const hotlineComments = commentsOn(client, '/hotlines');
