import { screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { editTicket } from '@/data/calls/tickets/changeTicket';

import { ticketsOf, type Ticket } from '../../../../backend/features/tickets/createTickets';
import { openScreen } from '../../../../jest/openScreen';
import { givePhotos, leaveAndReturn, leaveOut } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';
import { promiseTime } from './promiseTime';

/** A ticket in the given state, with the history that belongs to it. */
function ticketOf(
  { backend }: ReturnType<typeof withBackend>,
  kind: Ticket['kind'],
  db_status: number,
  change: Partial<Ticket> = {},
) {
  const { tickets } = ticketsOf(backend.world);
  const found = tickets.find((ticket) => ticket.kind === kind && ticket.db_status === 0)!;
  return Object.assign(found, { db_status, ...change });
}

afterEach(() => jest.useRealTimers());

type App = Awaited<ReturnType<typeof openScreen>>;

async function choose(app: App, action: string) {
  await app.see(/ gửi /);
  if (app.sees('Thêm lựa chọn')) await app.tap('Thêm lựa chọn');
  await app.tap(action);
}

/** Lets a look-up pass, and all after it fail. */
async function loseTrack(
  { backend }: ReturnType<typeof withBackend>,
  look: string,
  send: () => Promise<void>,
) {
  const asked = backend.calls(look).length;
  backend.fail(look, { delay: 300 }, 1);
  await send();
  await waitFor(() => expect(backend.calls(look)).toHaveLength(asked + 1));
  backend.fail(look, 'offline');
}

test('the added minute leads into the next day', () => {
  expect(promiseTime(dayjs('2026-12-31 23:59:30'))).toBe('2027-01-01 00:00:30');
});

describe('who answers for a request', () => {
  const current = withBackend('warehouse');

  test('takes it on with a contractor, and is back where the request was opened', async () => {
    const ticket = ticketOf(current, 'warehouse', 0);
    const app = await openScreen('WHRequestList');
    await app.tap(ticket.code);
    await choose(app, 'Tiếp nhận');
    await app.tap('Phát sinh');
    await app.tap('Tiếp nhận');
    await app.see('Vui lòng chọn nhà thầu');
    await app.tap(/^Nhà thầu/);
    await app.tap('Cơ khí Tân Tiến');
    await app.type('Ghi chú', 'Mai sẽ giao bù');
    current.backend.fail('InformContractorWHMutation', 'lost', 1);
    await app.tap('Tiếp nhận');
    await app.see('Tiếp nhận yêu cầu thành công.');
    expect(app.topRoute().routeName).toBe('WHRequestList');
    expect(ticket).toMatchObject({
      db_status: 1,
      storeMaintenanceContractor: { name: 'Cơ khí Tân Tiến' },
      storeMaintenanceTrackings: [{ description: 'Mai sẽ giao bù' }],
    });
  });

  test.each(['total_price', 'images', 'storeMaintenanceTrackings'])(
    'has completed it, though the answer got lost and the service leaves out its %s',
    async (field) => {
      const ticket = ticketOf(current, 'maintenance', 1);
      const app = await openScreen('RequestComplete', { request: { db_id: ticket.db_id, db_status: 1 } });
      await app.type('Chi phí', '150000');
      givePhotos('one.jpg');
      await app.tap('Tải hình ảnh kết quả xử lý');
      await app.tap('Thư viện');
      await app.see('Xem ảnh 1');
      current.backend.fail('CompleteContractorMutation', 'lost', 1);
      leaveOut(field);
      await app.tap('Xác nhận');
      await app.see('Đã xác nhận hoàn thành yêu cầu.');
    },
  );

  test('sets material of the store aside for a repair', async () => {
    const ticket = ticketOf(current, 'maintenance', 0);
    ticket.storeMaintenanceCategory = ticketsOf(current.backend.world).categories.maintenance[1]!;
    const app = await openScreen('RequestDetail', { db_id: ticket.db_id });
    await choose(app, 'Tiếp nhận');
    await app.tap('Thêm vật tư');
    await app.tap(/^Vật tư/);
    await app.tap('Bóng đèn LED 18W');
    await app.type('Số lượng', '4');
    await app.tap('Tiếp nhận');
    await app.see('Tiếp nhận yêu cầu thành công.');
    expect(ticket.storeMaintenanceInventories).toMatchObject([{ name: 'Bóng đèn LED 18W', quantity: 4 }]);
  });

  test('completes it with photos and a price, once', async () => {
    const ticket = ticketOf(current, 'maintenance', 1);
    const app = await openScreen('RequestDetail', { db_id: ticket.db_id });
    await choose(app, 'Hoàn Thành');
    givePhotos('one.jpg', 'two.jpg');
    await app.tap('Tải hình ảnh kết quả xử lý');
    await app.tap('Thư viện');
    await app.see('Xem ảnh 2');
    await app.type('Chi phí', '1.500.000');
    current.backend.fail('CompleteContractorMutation', 'errors', 1);
    await app.tap('Xác nhận');
    await app.tap('Đóng');
    current.backend.fail('CompleteContractorMutation', 'lost', 1);
    await app.tap('Xác nhận');
    await app.see('Đã xác nhận hoàn thành yêu cầu.');
    expect(app.topRoute().routeName).toBe('Home');
    const [sent] = current.backend.calls('CompleteContractorMutation');
    expect(sent!.variables).toEqual({ request: ticket.db_id, total_price: 1_500_000 });
    expect(ticket).toMatchObject({
      db_status: 2,
      total_price: 1_500_000,
      storeMaintenanceTrackings: [{ images: [expect.any(String), expect.any(String)] }],
    });
  });

  test.each([
    ['changed it', { note: 'Khách đã về' }],
    ['sent it to somebody else', { storeMaintenanceCategory: { id: 'other', db_id: 99, name: 'Kho' } }],
  ])('learns that the store has %s, and sends what was typed only if asked to', async (_, change) => {
    const ticket = ticketOf(current, 'hotline', 0);
    const { db_id, note, storeMaintenanceCategory } = ticket;
    const app = await openScreen('HotlineRequestInform', {
      request: { db_id, note, storeMaintenanceCategory },
    });
    await app.type('Ghi chú', 'Để tôi xem');
    Object.assign(ticket, change);
    await app.tap('Tiếp nhận');
    await app.see(/vừa được cập nhật ở nơi khác/);
    await app.tap('Đóng');
    expect(ticket.storeMaintenanceTrackings).toEqual([]);
    await app.tap('Tiếp nhận');
    await app.see('Tiếp nhận yêu cầu thành công.');
    expect(ticket.storeMaintenanceTrackings).toMatchObject([{ description: 'Để tôi xem' }]);
  });

  test.each([
    ['RequestComplete', 'maintenance', 'CompleteContractorMutation', 'getDetailRequestQuery'],
    [
      'ReportOOSRequestComplete',
      'outOfStock',
      'CompleteContractorForReportOOSMutation',
      'getDetailRequestReportOOSQuery',
    ],
  ] as const)(
    '%s does not call a cost saved that was corrected too late',
    async (route, kind, send, look) => {
      const ticket = ticketOf(current, kind, 1);
      const app = await openScreen(route, { request: { db_id: ticket.db_id, db_status: 1 } });
      await app.type('Chi phí', '150000');
      current.backend.fail(send, 'lost', 1);
      await loseTrack(current, look, () => app.tap('Xác nhận'));
      await app.see(/chưa rõ đã gửi được hay chưa/);
      await app.tap('Đóng');
      current.backend.mend();
      await app.type('Chi phí', '1500000');
      await app.tap('Xác nhận');
      await app.see(/Nội dung của lần gửi trước đã được ghi nhận/);
      expect(ticket.total_price).toBe(150_000);
      await app.tap('Đóng');
      await app.tap('Xác nhận');
      await app.see(/đang ở trạng thái "Hoàn Thành"/);
    },
  );

  test('is not told that a receipt was corrected which nobody has touched', async () => {
    const ticket = ticketOf(current, 'maintenance', 0);
    const { db_id, db_status, note } = ticket;
    const app = await openScreen('RequestInform', { request: { db_id, db_status, note } });
    current.backend.fail('InformContractorMutation', 'lost', 1);
    await loseTrack(current, 'getDetailRequestQuery', () => app.tap('Tiếp nhận'));
    await app.see(/chưa rõ đã gửi được hay chưa/);
    await app.tap('Đóng');
    current.backend.mend();
    // The form begins with the time of now, and does so anew.
    await leaveAndReturn(() => setToday(dayjs().add(6, 'minute').format()));
    await app.tap('Tiếp nhận');
    await app.see('Tiếp nhận yêu cầu thành công.');
    expect(ticket.storeMaintenanceTrackings).toHaveLength(1);
  });

  test('does not call a note sent that belongs to an outdated form', async () => {
    const ticket = ticketOf(current, 'hotline', 0);
    const { db_id, db_status, note } = ticket;
    const app = await openScreen('CSRequestInform', { request: { db_id, db_status, note } });
    await app.type('Ghi chú', 'Chiều sẽ gọi lại');
    // The same employee has received it on another phone.
    Object.assign(ticket, {
      ...{ db_status: 1, status: 'Đã Tiếp Nhận' },
      storeMaintenanceTrackings: [
        {
          db_status: 1,
          status: '',
          user: current.backend.world.people.warehouse,
          description: '',
          images: [],
        },
      ],
    });
    await app.tap('Tiếp nhận');
    await app.see(/vừa được cập nhật ở nơi khác: trạng thái "Đã Tiếp Nhận"/);
    expect(current.backend.calls('InformContractorCSMutation')).toEqual([]);
  });

  test.each([
    ['RequestComplete', (app: App) => app.type('Chi phí', '150000')],
    ['RequestInform', (app: App) => app.tap('Phát sinh')],
  ] as const)(
    'is asked before leaving %s, though nothing but one choice would be lost',
    async (route, edit) => {
      const app = await openScreen(route, { request: { db_id: ticketOf(current, 'maintenance', 0).db_id } });
      await edit(app);
      await app.goBack();
      await app.see(/Nội dung chưa lưu sẽ mất/);
      expect(app.topRoute().routeName).toBe(route);
    },
  );

  test.each(['2026-05-05 14:30:00', '2026-05-05T07:30:00Z'])(
    'changes the note of a work that is planned for %s, and not its time',
    async (promise_time) => {
      const ticket = ticketOf(current, 'maintenance', 1, { promise_time });
      const app = await openScreen('RequestDetail', { db_id: ticket.db_id });
      await choose(app, 'Chỉnh sửa');
      await app.see('Cập nhật Ngày xử lý');
      await app.type('Nhập ghi chú...', 'Mang theo thang');
      await app.tap('Xác nhận');
      await app.see('Cập nhật yêu cầu thành công');
      expect(ticket).toMatchObject({ promise_time: '2026-05-05 14:30:00', note: 'Mang theo thang' });
    },
  );
});

describe('a service that leaves out what it may', () => {
  const current = withBackend('storeManager', { awkward: 1 });

  test.each(['lost', 'nothing'] as const)(
    'is believed to have done what it then holds (%s)',
    async (failure) => {
      const { backend } = current;
      const ticket = ticketOf(current, 'maintenance', 2);
      const app = await openScreen('RequestDetail', { db_id: ticket.db_id });
      await choose(app, 'Xác nhận');
      backend.fail('ConfirmRequestMutation', failure, 1);
      await app.tap('Đồng ý');
      await app.see('Bạn đã xác nhận thành công!');
      await app.tap('OK');
      await app.type('Nhập nội dung đánh giá', 'vẫn chảy  nước ');
      backend.fail('FeedbackContractorMutation', failure, 1);
      await app.tap('Gửi đánh giá');
      await app.see('Gửi đánh giá thành công');
    },
  );

  test('is not believed to have done anything because it says nothing', async () => {
    const ticket = ticketOf(current, 'maintenance', 2);
    const app = await openScreen('RequestDetail', { db_id: ticket.db_id });
    await choose(app, 'Xác nhận');
    current.backend.fail('ConfirmRequestMutation', 'ignored', 1);
    await app.tap('Đồng ý');
    await app.see('Xảy ra lỗi không xác định');
    expect(ticket.db_status).toBe(2);
  });
});

describe('the store that asked', () => {
  const current = withBackend();

  test('sends its request to somebody else, more urgently', async () => {
    const ticket = ticketOf(current, 'maintenance', 0, { note: '', priority: 1 });
    const app = await openScreen('RequestDetail', { db_id: ticket.db_id });
    await choose(app, 'Chỉnh sửa');
    await app.tap('Rất gấp');
    await app.tap('Xác nhận');
    expect(current.backend.calls('editStoreMaintenanceRequest')).toEqual([]);
    await app.tap(/Chọn phòng ban/);
    await app.tap('Công Nghệ Thông Tin');
    await app.tap('Xác nhận');
    await app.see('Cập nhật yêu cầu thành công');
    expect(ticket).toMatchObject({
      priority: 3,
      storeMaintenanceCategory: { name: 'Công Nghệ Thông Tin' },
    });
  });

  test('keeps what a colleague has noted while it made a request more urgent', async () => {
    const ticket = ticketOf(current, 'maintenance', 0, { note: 'Tầng trệt', priority: 1 });
    const app = await openScreen('RequestDetail', { db_id: ticket.db_id });
    await choose(app, 'Chỉnh sửa');
    await app.tap('Rất gấp');
    ticket.note = 'Gọi trước khi đến';
    await app.tap('Xác nhận');
    await app.see(/vừa được cập nhật ở nơi khác: ghi chú "Gọi trước khi đến"/);
    expect(ticket.priority).toBe(1);
    await app.tap('Đóng');
    await app.goBack();
    await app.see(/Nội dung chưa gửi sẽ mất/);
    await app.tap('Hủy');
    expect(screen.getByPlaceholderText('Nhập ghi chú...').props.value).toBe('Gọi trước khi đến');
    await app.tap('Xác nhận');
    await app.see('Cập nhật yêu cầu thành công');
    expect(ticket).toMatchObject({ note: 'Gọi trước khi đến', priority: 3 });
  });

  test('is not told that an edit was corrected which differs in nothing but the time of its dialog', async () => {
    const ticket = ticketOf(current, 'maintenance', 0, { note: 'Tầng trệt' });
    const { db_id, db_status, note } = ticket;
    const edit = (promise_time: string) =>
      editTicket(
        'maintenance',
        { db_id, db_status, note },
        { category: null, priority: null, note: 'Tầng 2', promise_time },
      );
    current.backend.fail('editStoreMaintenanceRequest', 'lost', 1);
    let first: Promise<unknown> | undefined;
    await loseTrack(current, 'getDetailRequestQuery', async () => {
      first = edit('2026-05-05 14:30:00');
    });
    await expect(first).rejects.toThrow(/chưa rõ đã gửi được hay chưa/);
    current.backend.mend();
    await edit('2026-05-05 14:31:00');
    expect(current.backend.calls('editStoreMaintenanceRequest')).toHaveLength(1);
  });

  test('confirms the work, and rates it at once', async () => {
    const ticket = ticketOf(current, 'maintenance', 2);
    const app = await openScreen('RequestDetail', { db_id: ticket.db_id });
    await choose(app, 'Xác nhận');
    await app.tap('Đồng ý');
    await app.see('Bạn đã xác nhận thành công!');
    await app.tap('OK');
    await app.see('Hoàn Thành Tốt');
    await app.tap('1 sao');
    await app.see('Chưa Hoàn Thành');
    await app.type('Nhập nội dung đánh giá', 'Vẫn chảy nước');
    current.backend.fail('FeedbackContractorMutation', 'lost', 1);
    await app.tap('Gửi đánh giá');
    await app.see('Gửi đánh giá thành công');
    expect(ticket).toMatchObject({
      db_status: 4,
      storeMaintenanceFeedback: { rate: 1, description: 'Vẫn chảy nước' },
    });
  });

  test("does not take a colleague's rating for its own", async () => {
    const ticket = ticketOf(current, 'maintenance', 2);
    const app = await openScreen('RequestDetail', { db_id: ticket.db_id });
    await choose(app, 'Đánh giá');
    const user = current.backend.world.people.storeManager;
    Object.assign(ticket, {
      feedbacked: true,
      storeMaintenanceFeedback: { user, rate: 5, images: [], status: '', db_status: 2 },
    });
    await app.tap('Gửi đánh giá');
    await app.see(/vừa được cập nhật ở nơi khác/);
    expect(ticket.storeMaintenanceFeedback).toMatchObject({ user });
  });
});
