import type { SagaIterator } from 'redux-saga';
import { put, takeEvery, takeLatest } from 'redux-saga/effects';

import { actions, types } from '@/store/actions';
import type { TicketEdit, TicketGroup, TicketPageRequest } from '@/store/tickets/createTicketSlice';
import { ticketKinds } from '@/store/tickets/ticketKinds';
import type { TicketKindName } from '@/store/user/ticketFilter';

import { editTicket } from '../../calls/tickets/changeTicket';
import { ticketServiceOf } from '../../calls/tickets/ticketServiceOf';
import { present } from '../present';
import { serve } from '../serve';

/** Lists that filter by store share the employee's choice, which the user's state keeps. */
function* saveFilter({ payload: filter }: ReturnType<typeof actions.saveDataFilter>): SagaIterator<void> {
  yield put(actions.saveDataFilter(filter));
}

function workersOf(
  { actions: ticket, actionTypes }: Pick<TicketGroup, 'actions' | 'actionTypes'>,
  kind: TicketKindName,
) {
  return [
    takeLatest(
      actionTypes.REQUEST_GETLIST_REQUEST,
      serve({
        call: (page: TicketPageRequest) => ticketServiceOf(kind).getList(page),
        success: (data) => ticket.getListSuccess({ data: data ?? [] }),
        failure: (data) => ticket.getListFailure({ data }),
      }),
    ),
    takeLatest(
      actionTypes.REQUEST_EDIT_REQUEST,
      serve({
        call: ({ request: db_id, ...edit }: TicketEdit) => editTicket(kind, { db_id }, edit),
        success: (now, { request }) =>
          ticket.editRequestSuccess({ request, data: now?.storeMaintenanceCategory }),
        failure: (data, { request }) => ticket.editRequestFailure({ request, data }),
        unknownError: 'Xảy ra lỗi',
      }),
    ),
    takeLatest(
      actionTypes.REQUEST_DETAIL_REQUEST,
      serve({
        call: async (request: { id: number }) => present(await ticketServiceOf(kind).getDetail(request)),
        success: ([data]) => ticket.getDetailSuccess({ data }),
        failure: (data) => ticket.getDetailFailure({ data }),
      }),
    ),
    takeEvery(actionTypes.REQUEST_GETLIST_ON_FILTER, saveFilter),
  ];
}

export const ticketWorkers = [
  ...Object.entries(ticketKinds).flatMap(([kind, group]) => workersOf(group, kind as TicketKindName)),
  takeEvery(types.QAQC_GET_HISTORY_ON_FILTER, saveFilter),
];
