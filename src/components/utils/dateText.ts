import dayjs from 'dayjs';

/** A day or a time as the services write it, in the given format; nothing where there is none. */
export const dateText = (date: string | null | undefined, format: string) =>
  date ? dayjs(date).format(format) : '';
