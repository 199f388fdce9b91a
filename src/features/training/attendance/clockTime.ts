import dayjs from 'dayjs';

/** A time of a class as its screens write it, "08:05 AM": in English there, whatever language the dates are in. */
export const clockTime = (time: string | null | undefined) =>
  time ? dayjs(time).locale('en').format('hh:mm A') : '';
