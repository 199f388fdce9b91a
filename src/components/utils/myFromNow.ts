import 'dayjs/locale/vi';

import type { ConfigType } from 'dayjs';
import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** How long ago, the way people say it. Nothing for a time that is missing. */
export function myFromNow(value: ConfigType, at: ConfigType = Date.now()) {
  const now = dayjs(at).locale('vi');
  const given = dayjs(value ?? null).locale('vi');
  if (!given.isValid()) return '';
  // A phone's clock may lag behind the service's: what has just happened is not still to come.
  const time = given.isAfter(now) ? now : given;
  const days = now.startOf('day').diff(time.startOf('day'), 'day');
  if (days === 0) return time.from(now);
  if (days === 1) return time.format('[Hôm qua lúc] HH:mm');
  // A week ago was the same weekday as today.
  return time.format(days < 7 ? 'dddd [lúc] HH:mm' : 'DD [tháng] MM [lúc] HH:mm');
}
