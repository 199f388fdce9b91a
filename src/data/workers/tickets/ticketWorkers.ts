import type { SagaIterator } from 'redux-saga';
import { put, takeEvery, takeLatest } from 'redux-saga/effects';

import { actions } from '@/store/actions';
import type { TicketEdit, TicketGroup, TicketPageRequest } from '@/store/tickets/createTicketSlice';
import type { RequestTicketDetail, RequestTicketRow } from '@/store/tickets/RequestTicketState';

import { present } from '../present';
import { serve } from '../serve';

type EditedTicket = { storeMaintenanceCategory?: { name: string; db_id: number } | null };

interface TicketService {
  getList: (page: TicketPageRequest) => Promise<readonly RequestTicketRow[] | null | undefined>;
  getDetail: (ticket: { id: number }) => Promise<readonly RequestTicketDetail[] | null | undefined>;
  update: (edit: TicketEdit) => Promise<EditedTicket | null | undefined>;
}

/** Lists that filter by store share the employee's choice, which the user's state keeps. */
export function* saveFilter({
  payload: filter,
}: ReturnType<typeof actions.saveDataFilter>): SagaIterator<void> {
  yield put(actions.saveDataFilter(filter));
}

/** The workers of one kind of request ticket. */
export const ticketWorkers = (
  { actions: ticket, actionTypes: types }: TicketGroup,
  { getList, getDetail, update }: TicketService,
) => [
  takeLatest(
    types.REQUEST_GETLIST_REQUEST,
    serve({
      call: getList,
      success: (data) => ticket.getListSuccess({ data: data ?? [] }),
      failure: (data) => ticket.getListFailure({ data }),
    }),
  ),
  takeLatest(
    types.REQUEST_EDIT_REQUEST,
    serve({
      call: async (edit: TicketEdit) => present(await update(edit)),
      success: ({ storeMaintenanceCategory: data }, { request }) =>
        ticket.editRequestSuccess({ request, data }),
      failure: (data, { request }) => ticket.editRequestFailure({ request, data }),
      unknownError: 'Xảy ra lỗi',
    }),
  ),
  takeLatest(
    types.REQUEST_DETAIL_REQUEST,
    serve({
      call: async (request: { id: number }) => present(await getDetail(request)),
      success: ([data]) => ticket.getDetailSuccess({ data }),
      failure: (data) => ticket.getDetailFailure({ data }),
    }),
  ),
  takeEvery(types.REQUEST_GETLIST_ON_FILTER, saveFilter),
];
