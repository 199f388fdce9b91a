import { useRef } from 'react';

import { useSliceList } from '@/components/lists/useSliceList';
import { useOnChange } from '@/components/utils/useOnChange';
import { statusRequest, type RequestStatus } from '@/config/requestStatus';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { TicketPageRequest } from '@/store/tickets/createTicketSlice';
import type { TicketOutcome } from '@/store/tickets/RequestTicketState';
import { ticketKinds } from '@/store/tickets/ticketKinds';
import { filterOf, savedFilter, type TicketFilter, type TicketKindName } from '@/store/user/ticketFilter';

/**
 * The list of one kind of request ticket, with all that narrows it. It starts again when any of that changes, and
 * when a ticket was created, changed or completed.
 */
export function useTicketList(kind: TicketKindName) {
  const { slice, actions, clearFilter, ownQuestion } = ticketKinds[kind];
  const tickets = useAppSelector((state) => state[slice]);
  const filter = filterOf(
    useAppSelector((state) => state.user),
    kind,
  );
  const dispatch = useAppDispatch();
  const restart = () => dispatch(actions.refreshDataHandle());

  const question = (): Omit<TicketPageRequest, 'page'> => ({
    limit: tickets.limit,
    status: statusRequest[tickets.statusSelected].type,
    category_id: filter.category?.db_id ?? 0,
    store_id: filter.stores.map(({ db_id }) => db_id),
    ...ownQuestion(tickets.searchKey ?? '', filter),
  });
  /** Further pages repeat the first one's question, whatever has been typed since. */
  const asked = useRef<Omit<TicketPageRequest, 'page'>>(null);

  const options = {
    question: question(),
    open: () => dispatch(actions.resetStateByKey({ key: 'initList', value: true })),
    close: () => dispatch(actions.resetStateByKey({ key: 'state' })),
    request: (wanted: number | { page: number }) => {
      const page = typeof wanted === 'number' ? wanted : wanted.page;
      if (page === 1 || !asked.current) asked.current = question();
      dispatch(actions.getListRequest({ ...asked.current, page }));
    },
    restart,
  };
  const source = useSliceList(tickets, options);

  const takeOver = (outcome: TicketOutcome | null) => {
    if (outcome?.hasError === false) restart();
  };
  useOnChange(tickets.errorCreate, takeOver);
  useOnChange(tickets.errorProgress, takeOver);
  useOnChange(tickets.errorComplete, takeOver);

  return {
    source,

    status: tickets.statusSelected,
    chooseStatus: (value: RequestStatus) => {
      if (value === tickets.statusSelected) return;
      dispatch(actions.resetStateByKey({ key: 'statusSelected', value }));
      restart();
    },

    searchText: tickets.searchKey ?? '',
    search: (value: string) => {
      dispatch(actions.onChangeText({ value }));
      restart();
    },

    filter,
    applyFilter: (chosen: TicketFilter) => {
      dispatch(actions.onFilter(savedFilter(kind, chosen)));
      restart();
    },
    clearFilter: () => {
      dispatch(clearFilter());
      restart();
    },
  };
}
