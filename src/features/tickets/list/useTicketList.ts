import { useSliceList } from '@/components/lists/useSliceList';
import { statusRequest, type RequestStatus } from '@/config/requestStatus';
import { ticketNews } from '@/data/calls/tickets/ticketNews';
import { useNews } from '@/data/once/newsOf';
import { useToday } from '@/platform/useToday';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ticketKinds } from '@/store/tickets/ticketKinds';
import { filterOf, savedFilter, type TicketFilter, type TicketKindName } from '@/store/user/ticketFilter';

/**
 * The list of one kind of request ticket, with all that narrows it. It starts again when any of that changes, and
 * when a ticket was created or changed, by the employee or by a colleague who was faster.
 */
export function useTicketList(kind: TicketKindName) {
  const { slice, actions, clearFilter, ownQuestion } = ticketKinds[kind];
  const tickets = useAppSelector((state) => state[slice]);
  const today = useToday();
  const filter = filterOf(
    useAppSelector((state) => state.user),
    kind,
    today,
  );
  const dispatch = useAppDispatch();

  const source = useSliceList(tickets, {
    question: {
      limit: tickets.limit,
      status: statusRequest[tickets.statusSelected].type,
      category_id: filter.category?.db_id ?? 0,
      store_id: filter.stores.map(({ db_id }) => db_id),
      ...ownQuestion(tickets.searchKey ?? '', filter),
    },
    open: () => dispatch(actions.resetStateByKey({ key: 'initList', value: true })),
    close: () => dispatch(actions.resetStateByKey({ key: 'state' })),
    request: (page) => dispatch(actions.getListRequest(page)),
    restart: () => dispatch(actions.refreshDataHandle()),
  });

  // What has changed may no longer belong to the status or the filter that was chosen.
  useNews(ticketNews[kind], source.renew);

  return {
    source,

    status: tickets.statusSelected,
    chooseStatus: (value: RequestStatus) =>
      dispatch(actions.resetStateByKey({ key: 'statusSelected', value })),

    searchText: tickets.searchKey ?? '',
    /** Takes a text that is to be searched for, not one that is still being typed. */
    search: (value: string) => dispatch(actions.onChangeText({ value })),

    filter,
    applyFilter: (chosen: TicketFilter) => dispatch(actions.onFilter(savedFilter(kind, chosen, today))),
    clearFilter: () => dispatch(clearFilter()),
  };
}
