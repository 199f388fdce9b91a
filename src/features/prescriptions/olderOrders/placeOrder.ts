/*
 * Sends a new order to the older service and provides what is needed to find it again among the
 * employee's own orders. `placeOrder` learns from the answer only that the order was taken, not
 * which one it became. `findOwnOrders` therefore reads the placed orders back, and `isOrderOf`
 * compares each with what was sent.
 */
import { graphql } from 'relay-runtime';

import type { OrderMutation } from '@/__generated__/OrderMutation.graphql';
import type { OwnOrdersQuery } from '@/__generated__/OwnOrdersQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { ServiceError } from '@/data/ServiceError';
import type { UploadFile } from '@/platform/UploadFile';
import type { RowOf } from '@/store/kit/RowOf';

/**
 * Relay generates the types in `__generated__` from this text, so they must be generated again
 * after a change here. The name, the phone and the fulfillment type are required; the other
 * variables may be left out.
 */
const mutation = graphql`
  mutation OrderMutation(
    $note: String
    $source: OrderSourceEnum
    $employee_store_id: Int
    $first_name: String!
    $phone: String!
    $prescription: String
    $store: Int
    $fulfillment_type: Int!
    $not_prescription: Boolean
    $type: Int
    $receipt_id: String
    $sold_items: [Int]
    $fail_reasons: [PrescriptionOrderFailInput]
    $prescription_date: String
    $doctor_id: String
    $doctor_status: Int
  ) {
    placePrescriptionOrder(
      note: $note
      source: $source
      employee_store_id: $employee_store_id
      first_name: $first_name
      phone: $phone
      prescription: $prescription
      store: $store
      fulfillment_type: $fulfillment_type
      not_prescription: $not_prescription
      type: $type
      receipt_id: $receipt_id
      sold_items: $sold_items
      fail_reasons: $fail_reasons
      prescription_date: $prescription_date
      doctor_id: $doctor_id
      doctor_status: $doctor_status
    ) {
      status
    }
  }
`;

/**
 * Apart from `db_id`, these are the fields that `isOrderOf` compares. A field that is dropped here
 * can no longer tell two orders apart.
 */
const ownOrders = graphql`
  query OwnOrdersQuery($page: Int, $limit: Int, $employee_id: Int) {
    appPrescriptionOrder(page: $page, limit: $limit, employee_id: $employee_id) {
      db_id
      name
      phone
      receipt_id
      note
      prescription_date
    }
  }
`;

/**
 * Taken from the mutation's variables, so a form that fills it follows the mutation.
 */
export type NewOrder = OrderMutation['variables'];

/** An order as far as the service says which one it is. */
export type PlacedOrder = Partial<RowOf<OwnOrdersQuery, 'appPrescriptionOrder'>>;

export async function placeOrder(order: NewOrder, prescription: UploadFile): Promise<PlacedOrder> {
  const answer = await runOperation<OrderMutation>(mutation, order, { prescription });
  // An answer without this field counts as a failure, even though the call itself came back.
  if (!answer.placePrescriptionOrder) throw new ServiceError();
  // The mutation selects nothing but `status`, so there is no id to give back; this is why
  // `PlacedOrder` is partial.
  return {};
}

/** The orders that the employee has placed. */
export const findOwnOrders = async (asked: OwnOrdersQuery['variables']): Promise<readonly PlacedOrder[]> =>
  (await runOperation<OwnOrdersQuery>(ownOrders, asked)).appPrescriptionOrder ?? [];

/** Whether an order can be the one that was sent: of a customer who said nothing, the service may keep nothing. */
export const isOrderOf = (
  { name, phone, ...placed }: PlacedOrder,
  { first_name, phone: sentPhone, receipt_id, note, prescription_date }: NewOrder,
) =>
  agrees(name || null, first_name) &&
  agrees(phone || null, sentPhone) &&
  agrees(placed, { receipt_id, note, prescription_date });
