import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { ticketNews } from '@/data/calls/tickets/ticketNews';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';
import { useNews } from '@/data/once/newsOf';
import { storedFailure } from '@/data/storedFailure';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';
import { ticketKinds } from '@/store/tickets/ticketKinds';
import type { TicketKindName } from '@/store/user/ticketFilter';

/**
 * One request ticket as it is now. The store holds a single one of each kind, so a ticket is loaded whenever its
 * screen comes on top, and none is given until it has arrived. From then on its screen keeps it, with all that was
 * typed there, also while another one is open above.
 */
export function useTicketDetail(kind: TicketKindName, db_id: number): GraphQuery<RequestTicketDetail> {
  const { slice, actions } = ticketKinds[kind];
  const { detail, initComponent, errorDetail } = useAppSelector((state) => state[slice]);
  const own = detail?.db_id === db_id ? detail : undefined;
  const [held, setHeld] = useState(own);
  if (own && own !== held) setHeld(own);
  const { isOnTop } = useRoute();
  const dispatch = useAppDispatch();
  const reload = () => dispatch(actions.getDetailRequest({ id: db_id }));

  const loadOwn = useEffectEvent(reload);
  // Before anything is drawn, so that the screen begins with the load and not with an empty page.
  useLayoutEffect(() => {
    if (isOnTop) loadOwn();
  }, [isOnTop, db_id]);
  useReturn(() => isOnTop && reload());

  useNews(ticketNews[kind], (changed) => {
    if (!changed) return reload();
    if (changed.db_id !== db_id) return;
    // The answer of a load that is under way is older than this.
    dispatch(actions.getDetailSuccess({ data: changed }));
    dispatch(actions.resetStateByKey({ key: 'detail', value: changed }));
    dispatch(actions.resetStateByKey({ key: 'errorDetail', value: null }));
  });

  return {
    data: own ?? (detail ? held : undefined),
    isLoading: initComponent,
    error: storedFailure(errorDetail),
    reload,
  };
}
