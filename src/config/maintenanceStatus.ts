/** How far a ticket of the maintenance service has come. */
export const STATUS_MAINTAIN = {
  STATUS_NEW: 0,
  STATUS_INFORMED_CONTRACTOR: 1,
  STATUS_RESOLVED: 2,
  STATUS_STORE_CONFIRM: 6,
  STATUS_REJECT: 8,
  STATUS_CANCELLED: 3,
} as const;

/** In the order of the work, as a list's tabs show them. */
export const maintainStatuses = [
  { value: STATUS_MAINTAIN.STATUS_NEW, name: 'Mới tạo', color: '#00B05F' },
  { value: STATUS_MAINTAIN.STATUS_INFORMED_CONTRACTOR, name: 'Tiếp nhận', color: '#FE607E' },
  { value: STATUS_MAINTAIN.STATUS_RESOLVED, name: 'Đã giải quyết', color: '#0083FD' },
  { value: STATUS_MAINTAIN.STATUS_STORE_CONFIRM, name: 'Cửa hàng xác nhận', color: '#6C63FF' },
  { value: STATUS_MAINTAIN.STATUS_REJECT, name: 'Từ chối', color: '#E5484D' },
  { value: STATUS_MAINTAIN.STATUS_CANCELLED, name: 'Đã hủy', color: '#919191' },
] as const;

/** For a status that this app doesn't know yet, only the service has words. */
export const maintainStatusOf = (value: number): { name: string; color: string } =>
  maintainStatuses.find((status) => status.value === value) ?? { name: '', color: '#919191' };

/** By these names the service lets somebody do a thing with any ticket. */
export const STATUS_MAINTAIN_PERMISSION = {
  CREATE: 'maintenance_create_request',
  EDIT: 'maintenance_edit_request',
  CANCEL: 'maintenance_cancel_request',
  RECEIVE: 'maintenance_receive_request',
  COMPLETE: 'maintenance_complete_request',
  REJECT: 'maintenance_reject_request',
  CONFIRM: 'maintenance_confirm_request',
  FEEDBACK: 'maintenance_feedback_request',
} as const;

/** How urgent a ticket can be. */
export const MAINTENANCE_PRIORITY = [
  { value: 1, label: 'Bình thường' },
  { value: 2, label: 'Gấp' },
  { value: 3, label: 'Rất gấp', highlight: 1 },
] as const;
