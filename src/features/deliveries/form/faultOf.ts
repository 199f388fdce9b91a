import type { DeliveryOrder } from '../DeliveryOrder';
import type { CustomerJob, DeliveryForm, TransferJob } from './DeliveryForm';

/** What the form is for: a new order, one that is about to start, or one on the road. */
export type FormMode = 'create' | 'edit' | 'deliver';

const isMissing = (...texts: string[]) => texts.some((text) => !text.trim());

const NO_TRANSFER = 'Mã TF đang thiếu hoặc không hợp lệ. Vui lòng nhập lại Mã TF';
const NO_CUSTOMER = 'Bạn vui lòng đầy đủ thông tin khách hàng';
const NO_BILL = 'Bạn vui lòng nhập Mã đơn hàng';

const transferFault = ({ code, fromStore, toStore }: TransferJob) =>
  isMissing(code, fromStore, toStore) ? NO_TRANSFER : undefined;

function customerFault({ code, name, phone, address }: CustomerJob) {
  if (isMissing(name, phone, address)) return NO_CUSTOMER;
  if (!/^\d+$/.test(phone)) return 'Số điện thoại không hợp lệ';
  return isMissing(code) ? NO_BILL : undefined;
}

/** What an order on the road lacks besides a window. It can't be typed any more, so an empty text is good enough. */
export function faultOfOrder({ type, order_number, transfer_order, customer_order }: DeliveryOrder) {
  const lacks = (...values: unknown[]) => values.some((value) => value == null);
  if (type === 'TF')
    return lacks(order_number, transfer_order?.from_store, transfer_order?.to_store)
      ? NO_TRANSFER
      : undefined;
  if (lacks(customer_order?.name, customer_order?.phone, customer_order?.address)) return NO_CUSTOMER;
  return lacks(order_number) ? NO_BILL : undefined;
}

function windowFault({ from, to }: TransferJob | CustomerJob, mode: FormMode) {
  const window = mode === 'create' ? 'thời gian giao hàng' : 'khung giờ giao hàng';
  if (!from || !to) return `Bạn vui lòng chọn lại ${window}`;
  return from.isBefore(to, 'minute')
    ? undefined
    : `Giờ đến phải lớn hơn giờ từ.Bạn vui lòng nhập lại ${window}`;
}

/** What has to be mended before the order can go; of several faults the one furthest down the form. */
export function faultOf({ type, store, transfer, customer }: DeliveryForm, mode: FormMode) {
  const fault = windowFault(type === 'TF' ? transfer : customer, mode);
  if (fault || mode === 'deliver') return fault;
  return (
    (type === 'TF' ? transferFault(transfer) : customerFault(customer)) ??
    (store ? undefined : 'Bạn chưa chọn cửa hàng để tạo đơn')
  );
}
