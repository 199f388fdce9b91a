import type { StoreVisit } from './answerVisit';

export interface VisitRow extends StoreVisit {
  /** When the visitor left, if that is known. */
  time_checkout?: string | null;
}

const COMING = 1;
const LEAVING = 2;

/** Each coming with the leaving right after it, the latest first. */
export const groupList = (events: readonly StoreVisit[]): VisitRow[] =>
  events
    .flatMap((event, index) => {
      if (event.db_status !== COMING) return [];
      const next = events[index + 1];
      const isPair = next?.db_status === LEAVING && next.user?.db_id === event.user?.db_id;
      return [isPair ? { ...event, time_checkout: next.created_at } : event];
    })
    .sort((a, b) => (b.created_at ?? '').localeCompare(a.created_at ?? ''));
