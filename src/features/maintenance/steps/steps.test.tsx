import { waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import {
  CONFIRMED,
  maintenancesOf,
  NEW,
  RECEIVED,
  REJECTED,
  RESOLVED,
  type Maintenance,
} from '../../../../backend/features/maintenance/createMaintenances';
import { openScreen } from '../../../../jest/openScreen';
import { givePhotos, leaveAndReturn, leaveOut, standAt } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

const UPLOAD = 'POST /upload-service/upload/images';
const path = (step: string) => `PUT /maintenances/maintenances/:id/${step}`;

afterEach(() => jest.useRealTimers());

type Current = ReturnType<typeof withBackend>;
type App = Awaited<ReturnType<typeof openScreen>>;

/** A ticket of the first store that has come so far. */
const ticketAt = ({ backend }: Current, status: number) =>
  maintenancesOf(backend.world).find(
    (ticket) => ticket.status === status && ticket.store === backend.world.stores[0],
  )!;

async function begin({ id }: Maintenance, action: string) {
  const app = await openScreen('STORE_MAINTAIN_DETAIL_NEW_SCREEN', { item: { id } });
  await app.tap('Thêm lựa chọn');
  await app.tap(action);
  return app;
}

async function addPhotos(app: App, ...names: string[]) {
  givePhotos(...names);
  await app.tap('Tải hình ảnh kết quả xử lý');
  await app.tap('Thư viện');
  await app.see(`Xem ảnh ${names.length}`);
}

describe('the maintainer', () => {
  const current = withBackend('warehouse');

  test('receives a ticket for a contractor, once', async () => {
    const ticket = ticketAt(current, NEW);
    const app = await begin(ticket, 'Tiếp nhận');
    await app.tap('Bảo hành');
    await app.tap('Tiếp nhận');
    await app.see('Vui lòng chọn nhà thầu');
    await app.tap(/^Nhà thầu/);
    await app.tap('Cơ khí Tân Tiến');
    current.backend.fail(path('receive'), 'lost', 1);
    await app.tap('Tiếp nhận');
    await app.see('Bạn đã nhận ticket thành công!');
    await app.tap('OK');
    await app.tap('Lịch sử');
    await app.see('Cơ khí Tân Tiến');
    await app.see('Đã tiếp nhận');
    expect(ticket.trackings.filter(({ status }) => status === RECEIVED)).toHaveLength(1);
  });

  test.each(['contractor', 'description', 'employee'])(
    'has received it, though the answer got lost and the service leaves out its %s',
    async (field) => {
      leaveOut(field);
      const app = await begin(ticketAt(current, NEW), 'Tiếp nhận');
      await app.tap('Bảo hành');
      await app.tap(/^Nhà thầu/);
      await app.tap('Cơ khí Tân Tiến');
      current.backend.fail(path('receive'), 'lost', 1);
      await app.tap('Tiếp nhận');
      await app.see('Bạn đã nhận ticket thành công!');
    },
  );

  test('is not told that a receipt was corrected which nobody has touched', async () => {
    const { backend } = current;
    const LOOK = 'GET /maintenances/maintenances/:id';
    const ticket = ticketAt(current, NEW);
    const app = await begin(ticket, 'Tiếp nhận');
    const asked = backend.calls(LOOK).length;
    backend.fail(path('receive'), 'lost', 1);
    backend.fail(LOOK, { delay: 300 }, 1);
    await app.tap('Tiếp nhận');
    await waitFor(() => expect(backend.calls(LOOK)).toHaveLength(asked + 1));
    backend.fail(LOOK, 'offline');
    await app.see(/chưa rõ đã gửi được hay chưa/);
    await app.tap('Đóng');
    backend.mend();
    // The form begins with the time of now, and does so anew.
    await leaveAndReturn(() => setToday(dayjs().add(6, 'minute').format()));
    await app.tap('Tiếp nhận');
    await app.see('Bạn đã nhận ticket thành công!');
    expect(ticket.trackings.filter(({ status }) => status === RECEIVED)).toHaveLength(1);
  });

  test('is not told that they received what a colleague has received', async () => {
    const ticket = ticketAt(current, NEW);
    const app = await begin(ticket, 'Tiếp nhận');
    current.backend.fail(path('receive'), 'offline', 1);
    await app.tap('Tiếp nhận');
    await app.see('Lỗi kết nối');
    await app.tap('Đóng');
    ticket.status = RECEIVED;
    await app.tap('Tiếp nhận');
    await app.see(/vừa được cập nhật ở nơi khác/);
  });

  test.each(['offline', 'empty', 'errors'] as const)(
    'leaves a ticket as it was when its photos have not arrived (%s)',
    async (failure) => {
      const ticket = ticketAt(current, REJECTED);
      const app = await begin(ticket, 'Hoàn Thành');
      await app.tap('Xác nhận');
      await app.see('Bạn phải tải lên ít nhất 1 hình');
      await app.tap('OK');
      await addPhotos(app, 'one.jpg', 'two.jpg');
      current.backend.fail(UPLOAD, failure, 1);
      await app.tap('Xác nhận');
      await app.tap('Đóng');
      expect(current.backend.calls(path('complete'))).toEqual([]);
      expect(ticket.status).toBe(REJECTED);

      await app.tap('Xác nhận');
      await app.see('Bạn đã hoàn thành ticket!');
      expect(ticket.trackings.at(-1)).toMatchObject({
        status: RESOLVED,
        images: [expect.stringContaining('one.jpg'), expect.stringContaining('two.jpg')],
      });
    },
  );
});

describe('the store', () => {
  const current = withBackend('storeManager');

  test('confirms the work, then has to rate it, unless that fails', async () => {
    const ticket = ticketAt(current, RESOLVED);
    const app = await begin(ticket, 'Xác nhận');
    await addPhotos(app, 'one.jpg');
    await app.tap('Xác nhận');
    await app.see('Bạn đã xác nhận thành công!');
    await app.tap('OK');
    expect(ticket.status).toBe(CONFIRMED);

    await app.see('Bạn có hài lòng với bảo trì ?');
    expect(app.sees('Đóng')).toBe(false);
    await app.tap('2 sao');
    current.backend.fail('POST /maintenances/maintenances/:id/feedback', 'errors', 1);
    await app.tap('Gửi đánh giá');
    await app.tap('Đóng');
    await app.see('Đóng');
    await app.tap('Gửi đánh giá');
    await app.see('Cảm ơn đánh giá của bạn');
    expect(ticket.feedback).toMatchObject({ rate: 2 });
  });

  test.each([
    [
      'a rating',
      CONFIRMED,
      'Đánh giá',
      'POST /maintenances/maintenances/:id/feedback',
      'Nhập nội dung đánh giá',
    ],
    ['a reason', RESOLVED, 'Từ chối', path('reject'), 'Nhập nội dung'],
  ] as const)('is not told that %s was corrected in time', async (_, status, action, send, field) => {
    const { backend } = current;
    const LOOK = 'GET /maintenances/maintenances/:id';
    const ticket = ticketAt(current, status);
    delete ticket.feedback;
    const app = await begin(ticket, action);
    await app.type(field, 'Vẫn chảy nước');
    const asked = backend.calls(LOOK).length;
    backend.fail(send, 'lost', 1);
    backend.fail(LOOK, { delay: 300 }, 1);
    const button = action === 'Đánh giá' ? 'Gửi đánh giá' : 'Xác nhận';
    await app.tap(button);
    await waitFor(() => expect(backend.calls(LOOK)).toHaveLength(asked + 1));
    backend.fail(LOOK, 'offline');
    await app.see(/chưa rõ đã gửi được hay chưa/);
    // The detail has tried to find out, too.
    await waitFor(() => expect(backend.calls(LOOK)).toHaveLength(asked + 3));
    backend.mend();
    await app.tap('Đóng');
    await app.type(field, 'Đã khô');
    await app.tap(button);
    await app.see(/Nội dung của lần gửi trước đã được ghi nhận/);
    expect(backend.calls(send)).toHaveLength(1);
    expect(ticket.feedback ?? ticket.trackings.at(-1)).toMatchObject({ description: 'Vẫn chảy nước' });
  });

  test("does not put its name to a colleague's rating", async () => {
    const ticket = ticketAt(current, CONFIRMED);
    delete ticket.feedback;
    const app = await begin(ticket, 'Đánh giá');
    const user = current.backend.world.people.pharmacist;
    ticket.feedback = { user, rate: 2, description: 'Vẫn chảy nước' };
    await app.tap('Gửi đánh giá');
    await app.see(/vừa được cập nhật ở nơi khác: đã có đánh giá/);
    await app.tap('Đóng');
    await app.see('Nhập nội dung đánh giá');
    await app.tap('Gửi đánh giá');
    await app.tap('Đóng');
    await app.gone('Gửi đánh giá');
    expect(current.backend.calls('POST /maintenances/maintenances/:id/feedback')).toEqual([]);
  });

  test('refuses work that is not done, with a reason', async () => {
    const ticket = ticketAt(current, RESOLVED);
    const app = await begin(ticket, 'Từ chối');
    await app.type('Nhập nội dung', 'Vẫn chảy nước');
    await app.tap('Xác nhận');
    await app.see('Bạn đã từ chối ticket thành công!');
    expect(ticket).toMatchObject({ status: REJECTED });
  });
});

describe('an area manager', () => {
  const current = withBackend('areaManager');

  test('makes a ticket more urgent, and leaves it with its store', async () => {
    const ticket = ticketAt(current, NEW);
    standAt(current.backend.world.stores[4]!);
    const app = await begin(ticket, 'Chỉnh sửa');
    await app.tap('Rất gấp');
    current.backend.fail('PUT /maintenances/maintenances/:id', 'lost', 1);
    await app.tap('Chỉnh sửa');
    await app.see('Bạn đã chỉnh sửa ticket thành công!');
    expect(ticket).toMatchObject({ priority_id: 3, store: { code: 'HCM001' } });
  });
});
