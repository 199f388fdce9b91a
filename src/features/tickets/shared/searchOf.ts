import { idOf, type RowKey } from '@/components/lists/ListSource';

import type { FilterBy } from './TicketFilterDialog';

/** What the REST services take to narrow a list of tickets. */
export interface TicketSearch {
  page: number;
  limit: number;
  code?: string;
  status?: number;
  /** Joined by commas. */
  store_codes?: string;
  category_id?: RowKey;
  created_at_gte?: string | null;
  created_at_lte?: string | null;
}

/** A filter in their words. Without stores, those of the whole chain are meant. */
export const searchOf = ({ category, stores, from, to }: FilterBy<{ db_id?: RowKey; id?: RowKey }>) => ({
  store_codes: stores.map(({ code }) => code).join() || undefined,
  category_id: category && idOf(category),
  created_at_gte: from,
  created_at_lte: to,
});
