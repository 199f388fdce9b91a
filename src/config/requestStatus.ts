/** What has become of a request ticket, by the value that it carries. -1 stands for all of them in a list's tabs. */
export const statusRequest = {
  [-1]: { type: null, text: 'Tất cả', color: '#FFC53C' },
  0: { type: 'New', text: 'Yêu Cầu Mới', color: '#00B05F' },
  1: { type: 'Informed_Contractor', text: 'Đã Tiếp Nhận', color: '#FE607E' },
  2: { type: 'Completed', text: 'Hoàn Thành', color: '#0083FD' },
  3: { type: 'Cancelled', text: 'Huỷ Bỏ', color: '#FFC53C' },
  4: { type: 'Store_Confirm', text: 'Xác nhận hoàn thành', color: '#FFC53C' },
} as const;

export type RequestStatus = keyof typeof statusRequest;

const statusOf = (value: unknown) => statusRequest[value as RequestStatus] ?? statusRequest[3];

export const converStatusToString = (value: unknown) => statusOf(value).text;
export const converStatusToColor = (value: unknown) => statusOf(value).color;
