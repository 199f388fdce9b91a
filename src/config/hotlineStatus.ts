/** How far a request to the hotline has come. */
export const STATUS_HOTLINE_SUPPORT = {
  STATUS_NEW: 0,
  STATUS_RECEIVED: 1,
  STATUS_COMPLETED: 2,
  STATUS_CHECKED: 5,
  STATUS_STORE_CONFIRM: 6,
  STATUS_ORDERED: 7,
} as const;

/** In the order of the work, as a list's tabs show them. */
export const hotlineStatuses = [
  { value: 0, name: 'Yêu Cầu Mới', color: '#00B05F' },
  { value: 5, name: 'Đã Kiểm Tra', color: '#F99930' },
  { value: 6, name: 'Cửa Hàng Xác Nhận', color: '#6C63FF' },
  { value: 7, name: 'Đã Đặt Hàng', color: '#00A3A3' },
  { value: 1, name: 'Đã Nhận', color: '#FE607E' },
  { value: 2, name: 'Hoàn Thành', color: '#0083FD' },
  { value: 3, name: 'Đã Hủy', color: '#919191' },
] as const;

/** For a status that this app doesn't know yet, only the service has words. */
export const hotlineStatusOf = (value?: number | null): { name: string; color: string } =>
  hotlineStatuses.find((status) => status.value === value) ?? { name: '', color: '#919191' };
