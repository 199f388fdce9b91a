import { act, screen, waitFor } from '@testing-library/react-native';

import { maintenanceService } from '@/data/calls/tickets/maintenanceService';
import { ticketNews } from '@/data/calls/tickets/ticketNews';
import { actions } from '@/store/actions';

import { ticketsOf, type Ticket } from '../../../../backend/features/tickets/createTickets';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

/** A new request of the employee's own store, changed as the test needs it. */
function ticketOf(kind: Ticket['kind'], change: Partial<Ticket> = {}) {
  const { tickets } = ticketsOf(current.backend.world);
  return Object.assign(
    tickets.find((ticket) => ticket.kind === kind)!,
    change,
  );
}

const own = (kind: Ticket['kind'], change?: Partial<Ticket>) => ({ db_id: ticketOf(kind, change).db_id });

test.each([
  ['a new request can be taken back', 'WHRequestDetail', 'warehouse', {}, true],
  ['a cancelled one is closed', 'WHRequestDetail', 'warehouse', { db_status: 3 }, false],
  ['the hotline lets those act who may rate', 'HotlineRequestDetail', 'hotline', {}, true],
  ['and nobody else', 'HotlineRequestDetail', 'hotline', { feedbacked: true }, false],
  [
    'out of stock leaves it to the service',
    'ReportOOSRequestDetail',
    'outOfStock',
    { feedbacked: true },
    true,
  ],
  [
    'a report may have neither text nor photos',
    'ReportOOSRequestDetail',
    'outOfStock',
    { description: undefined, images: undefined },
    true,
  ],
] as const)('%s', async (_, route, kind, change, offersActions) => {
  const app = await openScreen(route, own(kind, change));
  await app.see(/ gửi yêu cầu /);
  expect(app.sees('Thêm lựa chọn') || app.sees('Huỷ Yêu cầu')).toBe(offersActions);
});

test('only maintenance asks the store to confirm the work', async () => {
  const work = { db_status: 2, feedbacked: false };
  const app = await openScreen('WHRequestDetail', own('warehouse', work));
  await app.tap('Đánh giá');
  await app.see('Gửi đánh giá WH');
});

test('a customer-service request has no products and no comments, unlike one to the hotline', async () => {
  const { db_id } = ticketOf('hotline', { posm_position: 'Quầy 2' });
  const hotline = await openScreen('HotlineRequestDetail', { db_id });
  await hotline.see('Bình luận');
  const service = await openScreen('CSRequestDetail', { db_id });
  await service.see('Vị trí: Quầy 2');
  expect(service.sees('Bình luận') || service.sees('Sản phẩm')).toBe(false);
});

test('a comment that is being written outlives another request that is opened above it', async () => {
  const { db_id, store } = ticketOf('hotline');
  const other = ticketsOf(current.backend.world).tickets.find(
    (ticket) => ticket.kind === 'hotline' && ticket.store === store && ticket.db_id !== db_id,
  )!;
  const app = await openScreen('HotlineRequestDetail', { db_id });
  await app.tap('Bình luận');
  await app.type('Nhận xét…', 'Khách chờ ở quầy');
  act(() => void app.store.dispatch(actions.navRequestDetailHotline({ db_id: other.db_id })));
  await waitFor(() =>
    expect(app.store.getState().requestHotline.detail).toMatchObject({ db_id: other.db_id }),
  );
  await app.goBack();
  await app.see('Nhận xét…');
  expect(screen.getByPlaceholderText('Nhận xét…').props.value).toBe('Khách chờ ở quầy');
});

const cancel = async (app: Awaited<ReturnType<typeof openScreen>>) => {
  await app.tap('Thêm lựa chọn');
  await app.tap('Huỷ Yêu cầu');
  await app.tap('Đồng ý');
};

test('a cancelled request closes, though the answer got lost, and its list shows it as cancelled', async () => {
  const ticket = ticketOf('warehouse');
  const app = await openScreen('WHRequestList');
  await app.tap(ticket.code);
  current.backend.fail('CancelRequestWHMutation', 'lost', 1);
  await cancel(app);
  await app.see('Đóng yêu cầu thành công');
  await app.tap('OK');
  expect(ticket.db_status).toBe(3);
  expect(app.topRoute().routeName).toBe('WHRequestList');
  await waitFor(() => expect(screen.getAllByText('Huỷ Bỏ').length).toBe(2));
});

test('a request that a colleague has received meanwhile is shown as it is now, and nothing is sent', async () => {
  const ticket = ticketOf('warehouse');
  const app = await openScreen('WHRequestList');
  await app.see(ticket.code);
  const others = screen.queryAllByText('Đã Tiếp Nhận').length;
  await app.tap(ticket.code);
  await app.see('Thêm lựa chọn');
  Object.assign(ticket, { db_status: 1, status: 'Đã Tiếp Nhận' });
  await cancel(app);
  await app.see(/vừa được cập nhật ở nơi khác/);
  expect(current.backend.calls('CancelRequestWHMutation')).toEqual([]);
  await app.tap('Đóng');
  await app.gone('Thêm lựa chọn');
  await app.goBack();
  await waitFor(() => expect(screen.getAllByText('Đã Tiếp Nhận')).toHaveLength(others + 1));
});

test('a request that has arrived with the news is not said to have failed to load', async () => {
  const { db_id } = ticketOf('maintenance');
  const app = await openScreen('RequestDetail', { db_id });
  await app.see(/ gửi /);
  current.backend.fail('getDetailRequestQuery', 'offline', 1);
  await act(async () => ticketNews.maintenance.tell());
  await app.see('Lỗi kết nối');
  const [ticket] = (await maintenanceService.getDetail({ id: db_id }))!;
  await act(async () => ticketNews.maintenance.tell(ticket));
  await app.gone('Lỗi kết nối');
});
