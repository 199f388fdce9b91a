import 'dayjs/locale/vi';

import type { ConfigType } from 'dayjs';
import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

const cancelled = { text: 'Huỷ Bỏ', color: '#FFC53C' };
const statuses = new Map<unknown, typeof cancelled>([
  [0, { text: 'Yêu Cầu Mới', color: '#00B05F' }],
  [1, { text: 'Đã Tiếp Nhận', color: '#FE607E' }],
  [2, { text: 'Hoàn Thành', color: '#0083FD' }],
]);

export const converStatusToString = (status: unknown) => (statuses.get(status) ?? cancelled).text;
export const converStatusToColor = (status: unknown) => (statuses.get(status) ?? cancelled).color;

/** How long ago, the way people say it. Nothing for a time that is missing. */
export function myFromNow(value: ConfigType) {
  const time = dayjs(value ?? null).locale('vi');
  if (!time.isValid()) return '';
  const days = dayjs().diff(time, 'day');
  if (days === 0 && !time.isBefore(dayjs(), 'day')) return time.fromNow();
  if (days === 0 || days === 1) return time.format('[Hôm qua lúc] HH:mm');
  return time.format(days <= 7 ? 'dddd [lúc] HH:mm' : 'DD [tháng] MM [lúc] HH:mm');
}

export const getFields = <Row, Field extends keyof Row>(rows: readonly Row[], field: Field) =>
  rows.map((row) => row[field]);
