import type { SagaIterator } from 'redux-saga';
import { put, takeEvery, takeLatest } from 'redux-saga/effects';

import { actions, types } from '@/store/actions';
import type { TicketEdit, TicketGroup } from '@/store/tickets/createTicketSlice';
import {
  customerServiceTickets,
  hotlineTickets,
  maintenanceTickets,
  outOfStockTickets,
  warehouseTickets,
} from '@/store/tickets/ticketSlices';

import { holdsEdit } from '../../calls/tickets/holdsEdit';
import { ticketServices, type TicketService } from '../../calls/tickets/ticketServices';
import { sendOnce } from '../../sendOnce';
import { present } from '../present';
import { serve } from '../serve';

/** Lists that filter by store share the employee's choice, which the user's state keeps. */
function* saveFilter({ payload: filter }: ReturnType<typeof actions.saveDataFilter>): SagaIterator<void> {
  yield put(actions.saveDataFilter(filter));
}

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
            findDone: async () =>
              (await getDetail({ id: edit.request }))?.find((now) => holdsEdit(now, edit)),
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
