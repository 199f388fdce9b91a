import type { DeliveryStatus } from '@/config/deliveryStatus';
import { agrees } from '@/data/once/agrees';

import type { CompletionBody, OrderBody } from '../deliveryApi';
import type { DeliveryOrder } from '../DeliveryOrder';
import type { DeliveryForm } from './DeliveryForm';

const jobOf = ({ type, transfer, customer }: DeliveryForm) => (type === 'TF' ? transfer : customer);

function windowOf(form: DeliveryForm) {
  const { from, to } = jobOf(form);
  const textOf = (time: typeof from) => time?.format('YYYY-MM-DDTHH:mm:ssZ') ?? '';
  return { delivery_time_from: textOf(from), delivery_time_to: textOf(to) };
}

/** A checked form, as the service takes it. */
export function orderBody(form: DeliveryForm, status: DeliveryStatus): Omit<OrderBody, 'asm'> {
  const { type, store, transfer, customer } = form;
  const { code, note } = jobOf(form);
  return {
    type,
    status,
    store_code: store?.code ?? '',
    store_address: store?.address.trim() ?? '',
    asm_eid: store?.asm_eid,
    asm_name: store?.asm_name,
    note: note.trim(),
    order_number: code.trim(),
    ...(type === 'TF'
      ? {
          transfer_order: {
            from_store: transfer.fromStore,
            to_store: transfer.toStore,
            ...windowOf(form),
          },
        }
      : {
          customer_order: {
            name: customer.name.trim(),
            address: customer.address.trim(),
            phone: customer.phone.trim(),
            ...windowOf(form),
          },
        }),
  };
}

/** The same for an order that exists: its area manager goes along in one text. */
export function changedBody(form: DeliveryForm, status: DeliveryStatus): OrderBody {
  const { asm_eid: _id, asm_name: _name, ...body } = orderBody(form, status);
  return { ...body, asm: form.store?.asm ?? '' };
}

export const completionBody = (form: DeliveryForm, image_urls: readonly string[]): CompletionBody => ({
  image_urls,
  status: 'COMPLETED',
  [form.type === 'TF' ? 'transfer_order' : 'customer_order']: windowOf(form),
});

/**
 * What the employee has said of a new order. A minute later the form would have begun with other times, and the store's
 * record may say more of it.
 */
export function saidOrder(
  { type, status, store_code, note, order_number, transfer_order, customer_order }: OrderBody,
  blank: DeliveryForm,
) {
  const begun = windowOf({ ...blank, type });
  const said = (job: object = {}) =>
    Object.fromEntries(
      Object.entries(job).filter(([field, value]) => begun[field as keyof typeof begun] !== value),
    );
  return {
    type,
    status,
    store_code,
    note,
    order_number,
    transfer_order: said(transfer_order),
    customer_order: said(customer_order),
  };
}

type SaidOrder = ReturnType<typeof saidOrder>;

/** Whether an order holds all that was sent of it, as far as the service tells. */
export const holdsOrder = (
  now: DeliveryOrder,
  { type, order_number, note, store_code, transfer_order, customer_order }: OrderBody | SaidOrder,
) =>
  agrees(now, {
    ...{ type, order_number, note, store: { code: store_code } },
    ...(type === 'TF' ? { transfer_order } : { customer_order }),
  });
