/** Where a day's cash comes from. */
export const revenueAmounts = [
  { key: 'offlineRevenue', label: 'Doanh thu (gồm ĐHOL thu từ khách):' },
  { key: 'onlineRevenue', label: 'Đơn hàng online Ship giao(VND) :' },
  { key: 'payoo', label: 'Payoo (VND):' },
  { key: 'other', label: 'Khác (Không bao gồm ĐHOL):' },
] as const;

export type RevenueAmount = (typeof revenueAmounts)[number]['key'];
