/*
 * Sends the delivery screens' requests to three REST clients and turns the answers into plain
 * values. Most calls hand their promise to `restResult` with a test of success, then unwrap
 * `record` or `records` and replace a missing one with null or an empty value. Two services answer
 * in another shape, so `inEnvelope` and `envelopeOf` first rebuild their answers into the common
 * one, after which the same test applies. Calls that change a single order pass through `changed`,
 * the bulk call does not.
 */
import type { DeliveryStatus, DeliveryType } from '@/config/deliveryStatus';
import { deliveryManClient, getMeClient, transferOrderClient } from '@/data/rest/clients';
import { answered, restResult, saysCode200, type RestEnvelope } from '@/data/rest/restResult';
import type { RestAnswer } from '@/store/RestAnswer';

import type { DeliveryOrder } from './DeliveryOrder';

interface PortalUser {
  portal_roles?: readonly string[] | null;
}

/**
 * A page of the list and its filters. `GetOrders` passes these keys on under the same names, so
 * they have to match what the service reads.
 */
interface OrdersQuery {
  page: number;
  limit: number;
  order_number?: string;
  /** Several values are joined by commas. */
  type?: string | null;
  status?: string | null;
  /** "YYYY-MM-DD" */
  created_at_gte?: string | null;
  created_at_lte?: string | null;
  store_code?: string | null;
}

interface WindowBody {
  delivery_time_from: string;
  delivery_time_to: string;
}

/**
 * Body for creating and updating alike. The schedule sits inside `transfer_order` or
 * `customer_order`, not at the top level, and both parts are optional to the compiler, so the
 * caller must supply the one that fits `type`.
 */
export interface OrderBody {
  type: DeliveryType;
  status: DeliveryStatus;
  store_code: string;
  store_address: string;
  note: string;
  order_number: string;
  asm_eid?: string;
  asm_name?: string;
  asm?: string;
  transfer_order?: { from_store: string; to_store: string } & WindowBody;
  customer_order?: { name: string; address: string; phone: string } & WindowBody;
}

export interface CompletionBody {
  image_urls: readonly string[];
  status: DeliveryStatus;
  transfer_order?: WindowBody;
  customer_order?: WindowBody;
}

const FROM_STORE_APP = 1;

/** Two services have an envelope of their own: its success, its data and its reason are read by `read`. */
const inEnvelope = <Body>(call: Promise<RestAnswer>, read: (body: Partial<Body>) => RestEnvelope) =>
  answered(call).then((answer) => ({ ...answer, data: read((answer.data ?? {}) as Partial<Body>) }));

/**
 * Puts a service's own sign of success into `meta.code`, 200 for true and 400 for false, and the
 * data under `record`, where the callers of `restResult` look for it.
 */
const envelopeOf = <Data>(isSuccess: boolean, record: Data, message?: string): RestEnvelope<Data> => ({
  meta: { code: isSuccess ? 200 : 400, message },
  data: { record },
});

interface Failure {
  error?: { message?: string } | null;
}

/** The signed-in employee, with their roles. */
export async function GetMe() {
  // Success is the word "success" in the body here, and the user lies in `data`. An empty body is
  // read as {}, so `result` is undefined and the code becomes 400.
  const call = inEnvelope<{ result: string; data: PortalUser } & Failure>(
    getMeClient.get({ query: '/users/me' }),
    ({ result, data, error }) => envelopeOf(result === 'success', data, error?.message),
  );
  return (await restResult<PortalUser>(call, saysCode200)).record ?? {};
}

/**
 * A list may also answer 204, which counts as success with no orders. `Number` lets a code sent as
 * "200" pass, while a missing code becomes NaN and fails.
 */
const saysOrders = ({ meta }: RestEnvelope) => [200, 204].includes(Number(meta?.code));

/** One page of the orders, the newest first. */
export async function GetOrders(query: OrdersQuery) {
  // The order of the spread matters: `order_number` is only a default that the query may replace,
  // while the sort keys come last so that no query can change them.
  const variables = { order_number: '', ...query, sort_by: 'created_at', sort_order: 'desc' };
  const { records = [], pagination } = await restResult<DeliveryOrder>(
    deliveryManClient.get({ query: '/orders', variables }),
    saysOrders,
  );
  return { records, total: pagination?.total_records ?? 0 };
}

/**
 * Encoding keeps the uid within one path segment: "A/1" becomes "/orders/A%2F1" and not a deeper
 * path.
 */
const pathOf = (uid: string) => `/orders/${encodeURIComponent(uid)}`;

export async function GetOrderDetail({ id }: { id: string }) {
  const { record } = await restResult<DeliveryOrder>(
    deliveryManClient.get({ query: pathOf(id) }),
    saysCode200,
  );
  return record ?? null;
}

/** A success without the order leaves open what was done. */
async function changed(call: Promise<RestAnswer>) {
  // Null means that the call succeeded but brought no order with a uid, so callers must handle it
  // apart from a failure.
  const { record } = await restResult<DeliveryOrder>(call, saysCode200);
  return record?.uid ? record : null;
}

const put = (query: string, variables: object) => changed(deliveryManClient.put({ query, variables }));

/**
 * `source` follows the spread, so it wins over any such key in the order.
 */
export const CreateOrder = (order: OrderBody) =>
  changed(deliveryManClient.post({ query: '/orders', variables: { ...order, source: FROM_STORE_APP } }));

export const UpdateOrder = (uid: string, order: OrderBody) =>
  put(pathOf(uid), { ...order, source: FROM_STORE_APP });

export const ReceiveOrder = (uid: string) => put(`${pathOf(uid)}/receive`, {});
export const CompleteOrder = (uid: string, body: CompletionBody) => put(`${pathOf(uid)}/complete`, body);
export const CancelOrder = (uid: string, reason: string) => put(`${pathOf(uid)}/cancel`, { reason });

export const UpdateBulkOrder = (ids: readonly number[]) =>
  restResult(
    deliveryManClient.put({
      query: 'orders/bulk-processing',
      variables: { ids, source: FROM_STORE_APP },
    }),
    saysCode200,
  );

/** Where the goods of a transfer come from, and where they go. */
interface TransferPlaces {
  fromStore: string;
  toStore: string;
}

/** What the transfer service knows of a code; nothing, where the answer is empty. */
export async function GetTransferOrder(transfer_id: string): Promise<TransferPlaces | null> {
  const { record } = await restResult<{ from_warehouse?: string | null; to_warehouse?: string | null }>(
    transferOrderClient.get({ query: '/transfer-order/detail', variables: { transfer_id } }),
    saysCode200,
  );
  // Null means no record at all; a record that lacks a place still comes back, with '' for that
  // place.
  return record ? { fromStore: record.from_warehouse ?? '', toStore: record.to_warehouse ?? '' } : null;
}

/** What the warehouse system knows of it. Its only words of success are the two places. */
export async function GetInfoFromAX(transferId: string): Promise<TransferPlaces | null> {
  // A missing `fromStore` alone makes this a failure, even without an error. A missing `toStore`
  // passes and becomes '', and so does a `fromStore` of null, since only undefined is tested.
  const call = inEnvelope<TransferPlaces & Failure>(
    deliveryManClient.get({ query: '/ax-api/transfer-info', variables: { transferId } }),
    ({ error, fromStore, toStore }) =>
      envelopeOf(
        !error && fromStore !== undefined,
        { fromStore: fromStore ?? '', toStore: toStore ?? '' },
        error?.message,
      ),
  );
  return (await restResult<TransferPlaces>(call, saysCode200)).record ?? null;
}
