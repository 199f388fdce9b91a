import { dateText } from '@/components/utils/dateText';

interface Days {
  start_time?: string | null;
  end_time?: string | null;
}

const dayOf = (time?: string | null) => dateText(time, 'DD/MM/YYYY');

/** From when to when a campaign runs; nothing while only one of the two is known. */
export const runOf = ({ start_time, end_time }: Days = {}) =>
  start_time && end_time ? `Bắt đầu từ ${dayOf(start_time)} đến ${dayOf(end_time)}` : '';

/** The same in short, with what is known of it. */
export const periodOf = (start?: string | null, end?: string | null) =>
  `${dayOf(start) || '_'}${end ? ` ~ ${dayOf(end)}` : ''}`;
