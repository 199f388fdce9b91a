import dayjs from 'dayjs';
import type { SagaIterator } from 'redux-saga';
import { put, takeEvery, takeLatest } from 'redux-saga/effects';

import { actions, types } from '@/store/actions';
import type { TicketEdit, TicketGroup } from '@/store/tickets/createTicketSlice';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';
import {
  customerServiceTickets,
  hotlineTickets,
  maintenanceTickets,
  outOfStockTickets,
  warehouseTickets,
} from '@/store/tickets/ticketSlices';

import { ticketServices, type TicketService } from '../../calls/tickets/ticketServices';
import { sendOnce } from '../../sendOnce';
import { present } from '../present';
import { serve } from '../serve';

/** Lists that filter by store share the employee's choice, which the user's state keeps. */
function* saveFilter({ payload: filter }: ReturnType<typeof actions.saveDataFilter>): SagaIterator<void> {
  yield put(actions.saveDataFilter(filter));
}

const holds = (ticket: RequestTicketDetail, { category, promise_time, note, priority }: TicketEdit) =>
  (category === null || ticket.storeMaintenanceCategory?.db_id === category) &&
  dayjs(ticket.promise_time).isSame(promise_time, 'minute') &&
  (ticket.note ?? '') === note &&
  ticket.priority === priority;

function workersOf(
  { actions: ticket, actionTypes }: TicketGroup,
  { getList, getDetail, update }: TicketService,
) {
  return [
    takeLatest(
      actionTypes.REQUEST_GETLIST_REQUEST,
      serve({
        call: getList,
        success: (data) => ticket.getListSuccess({ data: data ?? [] }),
        failure: (data) => ticket.getListFailure({ data }),
      }),
    ),
    takeLatest(
      actionTypes.REQUEST_EDIT_REQUEST,
      serve({
        call: (edit: TicketEdit) =>
          sendOnce({
            name: `${actionTypes.REQUEST_EDIT_REQUEST} ${JSON.stringify(edit)}`,
            send: async () => present(await update(edit)),
            findDone: async () => (await getDetail({ id: edit.request }))?.find((now) => holds(now, edit)),
          }),
        success: ({ storeMaintenanceCategory: data }, { request }) =>
          ticket.editRequestSuccess({ request, data }),
        failure: (data, { request }) => ticket.editRequestFailure({ request, data }),
        unknownError: 'Xảy ra lỗi',
      }),
    ),
    takeLatest(
      actionTypes.REQUEST_DETAIL_REQUEST,
      serve({
        call: async (request: { id: number }) => present(await getDetail(request)),
        success: ([data]) => ticket.getDetailSuccess({ data }),
        failure: (data) => ticket.getDetailFailure({ data }),
      }),
    ),
    takeEvery(actionTypes.REQUEST_GETLIST_ON_FILTER, saveFilter),
  ];
}

export const ticketWorkers = [
  ...workersOf(maintenanceTickets.common, ticketServices.maintenance),
  ...workersOf(warehouseTickets.common, ticketServices.warehouse),
  ...workersOf(hotlineTickets.common, ticketServices.hotline),
  ...workersOf(outOfStockTickets.common, ticketServices.outOfStock),
  ...workersOf(customerServiceTickets.common, ticketServices.customerService),
  takeEvery(types.QAQC_GET_HISTORY_ON_FILTER, saveFilter),
];
