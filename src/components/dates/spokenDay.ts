import 'dayjs/locale/vi';

import type { Dayjs } from 'dayjs';

/** What a screen reader says of a day in a calendar. `today` is written as YYYY-MM-DD. */
export const spokenDay = (day: Dayjs, today: string) =>
  day.locale('vi').format('dddd, D MMMM') + (day.format('YYYY-MM-DD') === today ? ', hôm nay' : '');
