import { ticketNews } from '@/data/calls/tickets/ticketNews';
import { useLatest } from '@/data/once/useLatest';
import { useRoute } from '@/navigation/useRoute';
import { useAppDispatch } from '@/store/hooks';

import type { TicketKind } from '../TicketKind';
import { useTicketActs } from '../useTicketActs';

/** The request that a step's screen was opened for, and what closes the screen together with that request's detail. */
export function useStep(kind: TicketKind) {
  const { params, routeKey } = useRoute<'RequestInform'>();
  const { key = routeKey } = params;
  const request = useLatest(ticketNews[kind.name], params.request, 'db_id');
  const dispatch = useAppDispatch();
  return {
    request,
    acts: useTicketActs(kind, request),
    close: () => dispatch({ type: 'Navigation/BACK', key }),
  };
}
