import { Colors } from './theme/Colors';

export const STATUSES_ORDER_DELIVERY_MAN = {
  NEW: 'NEW',
  PROCESSING: 'PROCESSING',
  COMPLETED: 'COMPLETED',
  CANCELLED: 'CANCELLED',
} as const;

export type DeliveryStatus = keyof typeof STATUSES_ORDER_DELIVERY_MAN;

/** In the order of the work. */
export const deliveryStatuses = [
  { value: STATUSES_ORDER_DELIVERY_MAN.NEW, name: 'Đơn mới', color: Colors.orange_FFC600 },
  { value: STATUSES_ORDER_DELIVERY_MAN.PROCESSING, name: 'Đang giao', color: Colors.primaryKeyColor },
  { value: STATUSES_ORDER_DELIVERY_MAN.COMPLETED, name: 'Hoàn tất', color: Colors.green_4DD865 },
  { value: STATUSES_ORDER_DELIVERY_MAN.CANCELLED, name: 'Đã huỷ', color: Colors.red_F13642 },
] as const;

/** A status that this app doesn't know yet is a kind of new one. */
export const deliveryStatusOf = (value: string) =>
  deliveryStatuses.find((status) => status.value === value) ?? deliveryStatuses[0];

export const TYPE_ORDER_DELIVERY_MAN = { CS: 'CS', TF: 'TF' } as const;

export type DeliveryType = keyof typeof TYPE_ORDER_DELIVERY_MAN;

export const deliveryTypes = [
  { value: TYPE_ORDER_DELIVERY_MAN.TF, name: 'TF nội bộ' },
  { value: TYPE_ORDER_DELIVERY_MAN.CS, name: 'Đơn giao khách đặt' },
] as const;

export const deliveryTypeOf = (value?: string | null) => deliveryTypes[value === 'TF' ? 0 : 1].name;

/** How far the goods are at the warehouse system. */
export const ERP_STATUS_DELIVERY_MAN = { PACKED: 'PACKED' } as const;
