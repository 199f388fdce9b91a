import { listOfQuery } from '@/components/lists/listOfQuery';
import type { CategoryQuery } from '@/data/calls/tickets/TicketService';
import { ticketServiceOf } from '@/data/calls/tickets/ticketServiceOf';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';

import type { TicketKind } from '../TicketKind';

/** What requests of this kind can be about. Where no page is asked for, the service gives the whole list. */
export function useCategories({ name }: TicketKind) {
  const query = useGraphQuery<CategoryQuery>(ticketServiceOf(name).categories, {});
  return listOfQuery(query, Object.values(query.data ?? {})[0]);
}
