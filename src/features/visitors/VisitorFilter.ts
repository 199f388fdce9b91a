import type { VisitorStatusEnum } from '@/__generated__/VisitorsQuery.graphql';

/** Times are "YYYY-MM-DD HH:mm"; either end may stay open. */
export interface VisitorFilter {
  status: VisitorStatusEnum | null;
  from: string | null;
  to: string | null;
}

export const ALL_VISITORS: VisitorFilter = { status: null, from: null, to: null };
