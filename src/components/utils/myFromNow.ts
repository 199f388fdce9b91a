import 'dayjs/locale/vi';

import type { ConfigType } from 'dayjs';
import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** How long ago, the way people say it. Nothing for a time that is missing. */
export function myFromNow(value: ConfigType) {
  const time = dayjs(value ?? null).locale('vi');
  if (!time.isValid()) return '';
  const now = dayjs().locale('vi');
  const days = now.diff(time, 'day');
  // The services' clock may be ahead of the phone's.
  if (days === 0 && !time.isBefore(now, 'day')) return (time.isAfter(now) ? now : time).from(now);
  if (days === 0 || days === 1) return time.format('[Hôm qua lúc] HH:mm');
  return time.format(days <= 7 ? 'dddd [lúc] HH:mm' : 'DD [tháng] MM [lúc] HH:mm');
}
