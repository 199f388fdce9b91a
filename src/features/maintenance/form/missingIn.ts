import type { RequiredField, TicketDepartment, TicketProduct, TicketRequestType } from '../MaintenanceTicket';

/** What a form doesn't ask for is left out, and not missed. */
interface Draft {
  requestType: TicketRequestType | null;
  department: TicketDepartment | null;
  employee_id?: string | null;
  order_number?: string | null;
  products: readonly TicketProduct[];
  photos?: readonly unknown[];
  description?: string | null;
  priority_id?: number | null;
}

const isBlank = (text?: string | null) => !text?.trim();

interface Rule {
  /** Asked for when the request type names one of these. */
  fields?: readonly RequiredField[];
  isBroken: (draft: Draft) => boolean;
  message: string;
}

/** In the order in which they are told. */
const rules: readonly Rule[] = [
  { isBroken: ({ requestType }) => !requestType, message: 'Bạn phải chọn loại yêu cầu' },
  { isBroken: ({ department }) => !department, message: 'Bạn phải chọn bộ phận tiếp nhận' },
  {
    fields: ['employee_id'],
    isBroken: ({ employee_id }) => employee_id !== undefined && isBlank(employee_id),
    message: 'Bạn phải nhập mã nhân viên đóng gói',
  },
  {
    fields: ['order_number'],
    isBroken: ({ order_number }) => isBlank(order_number),
    message: 'Bạn phải nhập số đơn hàng',
  },
  {
    fields: ['sku', 'quantity'],
    isBroken: ({ products }) => products.length === 0,
    message: 'Bạn phải nhập ít nhất một sản phẩm',
  },
  {
    fields: ['sku', 'quantity'],
    isBroken: ({ products }) => products.some(({ quantity }) => quantity === 0),
    message: 'Bạn phải số lượng sản phẩm không hợp lệ',
  },
  {
    fields: ['image'],
    isBroken: ({ photos }) => photos?.length === 0,
    message: 'Bạn phải chọn ít nhất một hình',
  },
  {
    fields: ['content'],
    isBroken: ({ description }) => isBlank(description),
    message: 'Bạn phải nhập nội dung',
  },
  {
    fields: ['priority'],
    isBroken: ({ priority_id }) => priority_id == null,
    message: 'Bạn phải chọn độ ưu tiên',
  },
];

/** Whether tickets of a type have to tell one of these things. */
export const asksFor = (type: TicketRequestType | null | undefined, ...fields: readonly RequiredField[]) =>
  fields.some((field) => type?.required_fields?.includes(field));

/** The first thing that a ticket still lacks, in words; nothing when it can be sent. */
export const missingIn = (draft: Draft) =>
  rules.find(({ fields, isBroken }) => (!fields || asksFor(draft.requestType, ...fields)) && isBroken(draft))
    ?.message;
