import type { Dayjs } from 'dayjs';

/** People who bring a prescription. */
export const customers = [
  'Nguyễn Thị Thu Thảo',
  'Trần Văn Bình',
  'Lê Thị Cúc',
  'Phạm Quốc Việt',
  'Võ Thị Hạnh',
  'Đặng Minh Khôi',
  'Bùi Thị Ngọc Lan',
  'Hồ Văn Tám',
  'Ngô Thị Bích Trâm',
  'Huỳnh Tấn Lộc',
  'Dương Thị Mai',
];

const A_DAY = 6;

/** When a customer was served: six a day, the newest a few minutes ago. */
export const servedAt = (now: Dayjs, index: number) =>
  now.subtract(Math.floor(index / A_DAY), 'day').subtract(7 + (index % A_DAY) * 47, 'minute');
