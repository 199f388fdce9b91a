import { Colors } from './theme/Colors';

const waiting = { value: 'WAITING_FOR_APPROVAL', label: 'CHỜ DUYỆT', color: 'rgb(235,47,150)' } as const;

/** How far the BI team is with a report that somebody asked for. */
export const TYPE_STATUS_BI = [
  waiting,
  { value: 'PROCESSING', label: 'đang xử lý', color: 'rgb(27,116,231)' },
  { value: 'APPROVED', label: 'đã duyệt', color: 'rgb(238,125,48)' },
  { value: 'COMPLETED', label: 'hoàn thành', color: 'rgb(30,197,78)' },
  { value: 'DENIED', label: 'từ chối', color: Colors.red },
] as const;

/** A status that this app doesn't know yet is a request that waits. */
export const biStatusOf = (wanted: string | null | undefined) =>
  TYPE_STATUS_BI.find(({ value }) => value === wanted) ?? waiting;
