/*
 * Defines the state of the delivery form and the ways to fill it. `newForm` starts one with
 * default times, `formOf` rebuilds one from an existing order, and `storeOf` converts a picked
 * store. Transfer and customer data live side by side, so a change of type loses neither.
 */
import dayjs, { type Dayjs } from 'dayjs';

import type { DeliveryType } from '@/config/deliveryStatus';
import type { StoreRecord } from '@/store/user/Employee';

import type { DeliveryOrder } from '../DeliveryOrder';

/** The store that an order belongs to, as the service takes it. */
interface OrderStore {
  code: string;
  address: string;
  /** Its area manager, in one text and apart. */
  asm: string;
  /**
   * Set by `storeOf` only; a store that comes from `formOf` has just the joined text.
   */
  asm_eid?: string;
  asm_name?: string;
}

interface Job {
  /** When the goods are to arrive. */
  from: Dayjs | null;
  to: Dayjs | null;
  note: string;
}

export interface TransferJob extends Job {
  code: string;
  /** Only the code's lookup fills them. */
  fromStore: string;
  toStore: string;
}

export interface CustomerJob extends Job {
  code: string;
  name: string;
  address: string;
  phone: string;
}

/** Both kinds stay filled while the employee looks at the other; only the chosen one is sent. */
export interface DeliveryForm {
  type: DeliveryType;
  store: OrderStore | null;
  transfer: TransferJob;
  customer: CustomerJob;
}

/**
 * Missing parts are dropped before joining, so no stray separator is left: "An" and "12" give "An
 * - 12", "An" alone gives "An".
 */
const asmText = (manager: DeliveryOrder['asm'], between: string) =>
  [manager?.name, manager?.employee_id].filter(Boolean).join(between);

/**
 * Only the first area manager counts. Code "A1", address "5 Main" and province "Hue" give the
 * address "A1-5 Main,Hue".
 */
export function storeOf({ code, address, province, areaManagers }: StoreRecord): OrderStore {
  const manager = areaManagers?.[0];
  return {
    code: code ?? '',
    address: `${code}-${address ?? ''},${province ?? ''}`.trim(),
    asm: asmText(manager, ' - '),
    asm_eid: manager?.employee_id ?? undefined,
    asm_name: manager?.name ?? undefined,
  };
}

/**
 * These empty jobs are shared: `formOf` returns them without a copy, so a form must be changed by
 * replacing its objects, never by writing into them.
 */
const noJob: Job = { from: null, to: null, note: '' };
const noTransfer: TransferJob = { ...noJob, code: '', fromStore: '', toStore: '' };
const noCustomer: CustomerJob = { ...noJob, code: '', name: '', address: '', phone: '' };

/**
 * Both kinds get their times at once, whichever is chosen later. Opened at 14:07:42, a transfer
 * runs from 9:00 to 10:00 today and a customer order from 14:07 to 14:22.
 */
export function newForm(store: StoreRecord | null): DeliveryForm {
  const now = dayjs().startOf('minute');
  const nine = dayjs().startOf('day').hour(9);
  return {
    type: 'TF',
    store: store && storeOf(store),
    transfer: { ...noTransfer, from: nine, to: nine.add(1, 'hour') },
    customer: { ...noCustomer, from: now, to: now.add(15, 'minute') },
  };
}

/** More was typed than a code, which is scanned again at once. */
export const holdsText = ({ transfer, customer }: DeliveryForm) =>
  [transfer.note, customer.note, customer.name, customer.phone, customer.address].some(Boolean);

export function formOf(order: DeliveryOrder): DeliveryForm {
  const { transfer_order: transfer, customer_order: customer, store, asm } = order;
  // Any type other than "TF" is treated as a customer order.
  const type = order.type === 'TF' ? 'TF' : 'CS';
  const window = type === 'TF' ? transfer : customer;
  // A missing time must stay null, because `dayjs(undefined)` would give the present moment.
  const timeOf = (time?: string | null) => (time ? dayjs(time) : null);
  const job = {
    code: order.order_number ?? '',
    from: timeOf(window?.delivery_time_from),
    to: timeOf(window?.delivery_time_to),
    note: order.note ?? '',
  };
  return {
    type,
    store: store
      ? {
          code: store.code ?? '',
          address: store.address ?? '',
          asm: asmText(asm, '-'),
        }
      : null,
    transfer:
      type === 'TF'
        ? { ...job, fromStore: transfer?.from_store ?? '', toStore: transfer?.to_store ?? '' }
        : noTransfer,
    customer:
      type === 'CS'
        ? {
            ...job,
            name: customer?.name ?? '',
            address: customer?.address ?? '',
            phone: customer?.phone ?? '',
          }
        : noCustomer,
  };
}
