import { dateText } from '@/components/utils/dateText';

/** From when to when a programme runs; either end may be open. */
export const daysText = ({ from, to }: { from?: string | null; to?: string | null }) =>
  [from, to].map((day) => dateText(day, 'DD/MM/YYYY')).join(' - ');
