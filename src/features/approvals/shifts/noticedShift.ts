import { dateText } from '@/components/utils/dateText';

/** Which shift a notification leads to. */
export interface NoticedShiftParams {
  /** Senders write it as a number or as a text. */
  db_id?: number | string | null;
}

/** Nothing for an id that is none: without one, the service would list every shift. */
export function noticedShift({ db_id }: NoticedShiftParams) {
  const id = Number(db_id ?? NaN);
  return Number.isInteger(id) && id > 0 ? id : null;
}

/** A notification doesn't say which day it is about. */
export const dayOfShift = ({ working_date }: { working_date?: string | null }) =>
  dateText(working_date, 'DD-MM-YYYY');
