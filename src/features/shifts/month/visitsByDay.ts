import dayjs from 'dayjs';

import { groupByForSectionList } from '@/components/utils/groupByForSectionList';
import { isStartEvent } from '@/config/shiftStatus';

interface Place {
  readonly address?: string | null;
}

interface VisitEvent {
  /** "2024-08-05 07:08:09" */
  readonly created_at?: string | null;
  readonly db_status?: number | null;
  readonly store?: Place | null;
}

export interface Visit {
  store?: Place | null;
  checkIn?: string;
  checkOut?: string;
}

/** Starts with their ends, whatever order they come in. What began before midnight belongs to the day before. */
export function visitsByDay(events: readonly VisitEvent[]) {
  const inOrder = [...events].sort((a, b) => ((a.created_at ?? '') < (b.created_at ?? '') ? -1 : 1));
  const visits: Visit[] = [];
  for (const { created_at, db_status, store } of inOrder) {
    if (!created_at) continue;
    const last = visits.at(-1);
    if (isStartEvent(db_status)) visits.push({ store, checkIn: created_at });
    else if (last && isEndOf(last, created_at)) last.checkOut = created_at;
    else visits.push({ store, checkOut: created_at });
  }
  return groupByForSectionList(visits, ({ checkIn, checkOut }) => checkIn ?? checkOut, 'YYYY-MM-DD');
}

/** After a day, the end of the visit must have been forgotten, and this is the end of another. */
const isEndOf = ({ checkIn, checkOut }: Visit, time: string) =>
  checkIn !== undefined && !checkOut && dayjs(time).diff(checkIn, 'hour') < 24;
