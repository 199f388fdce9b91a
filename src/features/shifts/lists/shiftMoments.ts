import dayjs from 'dayjs';

import { CHECKED_IN, NEW } from '@/config/shiftStatus';
import { today } from '@/platform/useToday';

type Text = string | null | undefined;

interface PlannedShift {
  readonly working_date?: Text;
  readonly db_status?: number | null;
  readonly storeWorkingShift?: { readonly start_time?: Text; readonly end_time?: Text } | null;
}

/** The phone's time of day, in the form in which the services write it. */
const timeOfDay = () => dayjs().format('HH:mm:ss');

/** Today's shift counts until its planned end, which for one that runs over midnight is tomorrow. */
export function isStillToCome({ working_date, db_status, storeWorkingShift }: PlannedShift) {
  if (db_status !== NEW) return false;
  if (working_date !== today()) return true;
  const { start_time, end_time } = storeWorkingShift ?? {};
  if (!start_time || !end_time) return true;
  return end_time < start_time || timeOfDay() <= end_time;
}

/** Over, or at least ended for today. */
export function isPast({ working_date, db_status, storeWorkingShift }: PlannedShift) {
  if (db_status === NEW) return false;
  if (working_date !== today()) return true;
  return db_status !== CHECKED_IN && (storeWorkingShift?.start_time ?? '') <= timeOfDay();
}
