import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** When a vaccination phase is, as the service wrote it down: the same in every time zone. */
export const phaseTime = (time: string | undefined) =>
  time ? dayjs.utc(time).format('HH:mm DD/MM/YYYY') : '';
