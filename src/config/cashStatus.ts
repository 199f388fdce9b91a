import { Colors } from './theme/Colors';

/** How far a hand-over of cash is. */
export const CashCollectionStatus = [
  { value: 'new', label: 'Chưa thu', color: Colors.orange_FFC600 },
  { value: 'collected', label: 'Đã thu', color: Colors.primaryKeyColor },
  { value: 'completed', label: 'Hoàn tất', color: Colors.green_4DD865 },
  { value: 'canceled', label: 'Đã huỷ', color: Colors.red_F13642 },
  { value: 'has_issue', label: 'Has Issue', color: Colors.orange_FFC600 },
] as const;

/** A status that this app doesn't know yet is a kind of new one. */
export const cashStatusOf = (value: string) =>
  CashCollectionStatus.find((status) => status.value === value) ?? CashCollectionStatus[0];

/** Where the courier company stands with it, by its own codes. */
export const PartnerOrderStatus: Partial<Record<number, { label: string; color: string }>> = {
  [-1]: { label: 'Hủy đơn hàng', color: Colors.red_F13642 },
  1: { label: 'Chưa tiếp nhận', color: Colors.orange_FFC600 },
  2: { label: 'Đã tiếp nhận', color: Colors.orange_FFC600 },
  3: { label: 'Đã lấy hàng', color: Colors.orange_FFC600 },
  4: { label: 'Đang giao hàng', color: Colors.orange_FFC600 },
  5: { label: 'Đã thu tiền', color: Colors.green_4DD865 },
  8: { label: 'Hoãn lấy hàng', color: Colors.orange_FFC600 },
  10: { label: 'Delay giao hàng', color: Colors.orange_FFC600 },
  12: { label: 'Đang lấy hàng', color: Colors.orange_FFC600 },
};

/** What the ghtk block's `is_sync` says; any other value stands for an order that the company has. */
export const COURIER_SYNC = { NOT_YET: 2, WITHOUT_CODE: 3 } as const;
