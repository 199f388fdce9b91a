import dayjs from 'dayjs';

const dayText = (time: string | null | undefined) => (time ? dayjs(time).format('DD/MM/YYYY') : '');

/** From when to when a programme runs; either end may be open. */
export const daysText = ({ from, to }: { from?: string | null; to?: string | null }) =>
  `${dayText(from)} - ${dayText(to)}`;
