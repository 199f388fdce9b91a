import type { CustomerJob, DeliveryForm, TransferJob } from './DeliveryForm';

/** What the form is for: a new order, one that is about to start, or one on the road. */
export type FormMode = 'create' | 'edit' | 'deliver';

const isMissing = (...texts: string[]) => texts.some((text) => !text.trim());

function transferFault({ code, fromStore, toStore }: TransferJob) {
  return isMissing(code, fromStore, toStore)
    ? 'Mã TF đang thiếu hoặc không hợp lệ. Vui lòng nhập lại Mã TF'
    : undefined;
}

function customerFault({ code, name, phone, address }: CustomerJob, mode: FormMode) {
  if (isMissing(name, phone, address)) return 'Bạn vui lòng đầy đủ thông tin khách hàng';
  if (mode !== 'deliver' && !/^\d+$/.test(phone)) return 'Số điện thoại không hợp lệ';
  return isMissing(code) ? 'Bạn vui lòng nhập Mã đơn hàng' : undefined;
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
  const job = type === 'TF' ? transfer : customer;
  return (
    windowFault(job, mode) ??
    (type === 'TF' ? transferFault(transfer) : customerFault(customer, mode)) ??
    (store || mode === 'deliver' ? undefined : 'Bạn chưa chọn cửa hàng để tạo đơn')
  );
}
