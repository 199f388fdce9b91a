import { Colors } from './theme/Colors';

export const STATUS_EXPORT_DELIVERY = {
  NEW: 0,
  ACCEPTED: 1,
  SHIPPING: 2,
  DELIVERED: 3,
  PARTIALLY_COMPLETED: 4,
  COMPLETED: 5,
  CANCELLED: 6,
} as const;

const { NEW, ACCEPTED, SHIPPING, DELIVERED, PARTIALLY_COMPLETED, COMPLETED, CANCELLED } =
  STATUS_EXPORT_DELIVERY;

/** What becomes of a dispatch slip: its value and name at the service, and how the screens say and draw it. */
export const slipStatuses = [
  { id: 0, db_status: NEW, value: 'New', status: 'Mới', color: Colors.green },
  { id: 1, db_status: ACCEPTED, value: 'Accepted', status: 'Chấp nhận', color: Colors.orange_rgb },
  { id: 2, db_status: SHIPPING, value: 'Shipping', status: 'Vận chuyển', color: Colors.orange_rgb },
  { id: 3, db_status: DELIVERED, value: 'Delivered', status: 'Giao hàng', color: Colors.orange_rgb },
  {
    id: 4,
    db_status: PARTIALLY_COMPLETED,
    value: 'Partially_Completed',
    status: 'Hoàn thành một phần',
    color: Colors.orange_rgb,
  },
  { id: 5, db_status: COMPLETED, value: 'Completed', status: 'Hoàn thành', color: Colors.primaryKeyColor },
  { id: 6, db_status: CANCELLED, value: 'Cancelled', status: 'Hủy', color: Colors.red_rgba },
] as const;

export type SlipStatus = (typeof slipStatuses)[number];

interface Standing {
  db_status?: number | null;
  status?: string | null;
}

/** What has become of a slip, if this app knows it. The service's word for it counts, whatever number it has there. */
export const statusOfSlip = ({ db_status, status }: Standing): SlipStatus | undefined =>
  slipStatuses.find(({ value }) => value === status) ??
  slipStatuses.find((one) => one.db_status === db_status);

/** How a slip's status is said and drawn; one that this app doesn't know yet keeps the service's own word. */
export function lookOfSlip(slip: Standing) {
  const known = statusOfSlip(slip);
  return { text: known?.status ?? slip.status ?? '', color: known?.color ?? Colors.orange_rgb };
}
