import { actions } from '../actions';
import type { ActionRecord } from '../kit/createSliceKit';
import type { RequestTicketDetail } from './RequestTicketState';
import { maintenanceTickets, warehouseTickets } from './ticketSlices';

const reduce = (reducer: typeof maintenanceTickets.reducer, ...records: ActionRecord[]) =>
  records.reduce(reducer, reducer(undefined));

test('a failed edit says so and names its ticket, and a later success replaces it', () => {
  const failed = reduce(
    warehouseTickets.reducer,
    actions.editRequestFailureWH({ request: 7, data: 'Yêu cầu đã được xử lý' }),
  );
  expect(failed.errorProgress).toEqual({ db_id: 7, hasError: true, message: 'Yêu cầu đã được xử lý' });
  const edited = warehouseTickets.reducer(failed, actions.editRequestSuccessWH({ request: 7 }));
  expect(edited.errorProgress).toEqual({
    db_id: 7,
    hasError: false,
    message: 'Cập nhật yêu cầu thành công',
  });
});

test('a filter waits until its page is asked for, then may come again', () => {
  const filtered = reduce(warehouseTickets.reducer, actions.onFilterWH({ store_id_wh: [7], isFilter: true }));
  expect(filtered).toMatchObject({ isFilter: true, store_id_wh: [7] });
  const page = { page: 1, limit: 20, status: null, category_id: 0, store_id: [7] };
  expect(warehouseTickets.reducer(filtered, actions.getListRequestWH(page)).isFilter).toBe(false);
});

test('a ticket that arrives after its screen closed is not shown by the next one', () => {
  const closed = reduce(
    maintenanceTickets.reducer,
    actions.getDetailRequest({ id: 1 }),
    actions.resetStateByKey({ key: 'state' }),
  );
  const late = actions.getDetailSuccess({ data: { db_id: 1 } as RequestTicketDetail });
  expect(maintenanceTickets.reducer(closed, late)).toBe(closed);
});

test('the kinds of tickets do not hear each other', () => {
  const state = maintenanceTickets.reducer(undefined);
  expect(maintenanceTickets.reducer(state, actions.refreshDataHandleWH())).toBe(state);
});
