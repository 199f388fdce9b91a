import dayjs from 'dayjs';

/** For times that a form fills in by itself: who fills it in anew is a few minutes later. */
export const isAbout = (held: string | null | undefined, time: string) =>
  Math.abs(dayjs(held).diff(time, 'minute')) < 60;
