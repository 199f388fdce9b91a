import { useState } from 'react';

import { ticketNews } from '@/data/calls/tickets/ticketNews';
import { useNews } from '@/data/once/newsOf';
import { useRoute } from '@/navigation/useRoute';
import { useAppDispatch } from '@/store/hooks';

import type { TicketKind } from '../TicketKind';
import { useTicketActs } from '../useTicketActs';

/** The request that a step's screen was opened for, and what closes the screen together with that request's detail. */
export function useStep(kind: TicketKind) {
  const { params, routeKey } = useRoute<'RequestInform'>();
  const { key = routeKey } = params;
  const [request, setRequest] = useState(params.request);
  useNews(ticketNews[kind.name], (changed) => {
    if (changed?.db_id === request.db_id) setRequest(changed);
  });
  const dispatch = useAppDispatch();
  return {
    request,
    acts: useTicketActs(kind, request),
    close: () => dispatch({ type: 'Navigation/BACK', key }),
  };
}
