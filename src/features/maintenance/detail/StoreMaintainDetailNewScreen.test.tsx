import { screen, waitFor } from '@testing-library/react-native';

import {
  maintenancesOf,
  NEW,
  RECEIVED,
  REJECTED,
  RESOLVED,
  type Maintenance,
} from '../../../../backend/features/maintenance/createMaintenances';
import { openScreen } from '../../../../jest/openScreen';
import { leaveOut, loseNetworkAfter } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend('storeManager');

/** A ticket of the employee's own store that has come so far. */
const ticketAt = (status: number, change: Partial<Maintenance> = {}) =>
  Object.assign(
    maintenancesOf(current.backend.world).find(
      (ticket) => ticket.status === status && ticket.store === current.backend.world.stores[0],
    )!,
    change,
  );

const open = ({ id }: Maintenance) => openScreen('STORE_MAINTAIN_DETAIL_NEW_SCREEN', { item: { id } });

test('a cancelled ticket offers nothing more, whatever became of the answer', async () => {
  const ticket = ticketAt(NEW);
  const app = await open(ticket);
  await app.tap('Thêm lựa chọn');
  await app.tap('Huỷ Yêu cầu');
  await app.type('Nhập nội dung', 'Đã tự sửa');
  current.backend.fail('PUT /maintenances/maintenances/:id/cancel', 'lost', 1);
  await app.tap('Xác nhận');
  await app.see('Bạn đã hủy ticket thành công');
  expect(ticket.trackings.at(-1)).toMatchObject({ description: 'Đã tự sửa' });
  await app.tap('OK');
  await app.see('Đã hủy');
  expect(app.sees('Nhận xét…')).toBe(false);
  await app.tap('Thêm lựa chọn');
  await app.see('Hiện bạn không có thao tác nào với yêu cầu này');
});

test('a comment that is being written is not lost with a cancelled ticket unasked', async () => {
  const app = await open(ticketAt(NEW));
  await app.type('Nhận xét…', 'Thợ hẹn chiều nay');
  const cancel = async () => {
    await app.tap('Thêm lựa chọn');
    await app.tap('Huỷ Yêu cầu');
    await app.see(/^Bình luận bạn đang viết chưa được gửi/);
  };
  await cancel();
  await app.tap('Quay lại');
  expect(screen.getByPlaceholderText('Nhận xét…').props.value).toBe('Thợ hẹn chiều nay');
  await cancel();
  await app.tap('Tiếp tục');
  await app.see('Bạn có chắc chắn muốn hủy yêu cầu ?');
});

test('what was done is shown also when the ticket could not be loaded again', async () => {
  const cancel = 'PUT /maintenances/maintenances/:id/cancel';
  const app = await open(ticketAt(NEW));
  await app.tap('Thêm lựa chọn');
  await app.tap('Huỷ Yêu cầu');
  await app.type('Nhập nội dung', 'Đã tự sửa');
  current.backend.fail(cancel, { delay: 300 }, 1);
  await app.tap('Xác nhận');
  await waitFor(() => expect(current.backend.calls(cancel)).toHaveLength(1));
  current.backend.fail('GET /maintenances/maintenances/:id', 'offline');
  await app.see('Bạn đã hủy ticket thành công');
  await app.tap('OK');
  await app.see('Lỗi kết nối');
  await app.see('Đã hủy');
});

test('nobody is told that there is nothing to do before that is known', async () => {
  const ME = 'GET /me/user-svc/api/v1/users/me';
  current.backend.fail(ME, 'offline');
  const app = await open(ticketAt(NEW));
  await app.see('Lỗi kết nối');
  await app.tap('Thêm lựa chọn');
  await app.see('Chưa tải được những thao tác của bạn');
  current.backend.mend(ME);
  await app.tap('Thử lại');
  await app.gone('Lỗi kết nối');
  await app.tap('Thêm lựa chọn');
  await app.see('Huỷ Yêu cầu');
});

test('what a colleague has done meanwhile is shown before anything is sent', async () => {
  const ticket = ticketAt(NEW);
  const app = await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
  await app.see(ticket.code);
  const rows = screen.queryAllByText('Tiếp nhận').length;
  await app.tap(ticket.code);
  await app.tap('Thêm lựa chọn');
  await app.tap('Huỷ Yêu cầu');
  await app.type('Nhập nội dung', 'Đã tự sửa');
  ticket.status = RECEIVED;
  await app.tap('Xác nhận');
  await app.see(/vừa được cập nhật ở nơi khác: trạng thái "Tiếp nhận"/);
  expect(ticket.status).toBe(RECEIVED);
  await app.tap('Đóng');
  expect(screen.getByPlaceholderText('Nhập nội dung').props.value).toBe('Đã tự sửa');
  await app.tap('Đóng');
  await app.tap('Đồng ý');
  await app.goBack();
  await waitFor(() => expect(screen.getAllByText('Tiếp nhận')).toHaveLength(rows + 1));
});

test('work that was refused, and shown again, can be refused again in the same words', async () => {
  const reject = 'PUT /maintenances/maintenances/:id/reject';
  const ticket = ticketAt(RESOLVED);
  const refuse = async () => {
    const app = await open(ticket);
    await app.tap('Thêm lựa chọn');
    await app.tap('Từ chối');
    await app.type('Nhập nội dung', 'Vẫn còn hỏng');
    await app.tap('Xác nhận');
    return app;
  };
  current.backend.fail(reject, 'lost', 1);
  const app = await refuse();
  await waitFor(() => expect(current.backend.calls(reject)).toHaveLength(1), { interval: 1 });
  current.backend.fail('*', 'offline');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  current.backend.mend();
  expect(ticket.status).toBe(REJECTED);

  ticket.status = RESOLVED;
  const next = await refuse();
  await next.see('Bạn đã từ chối ticket thành công!');
  expect(ticket.status).toBe(REJECTED);
});

test.each([
  ['after an answer that got lost', true],
  ['after a colleague has refused the first', false],
])('work that was done anew is not refused unseen (%s)', async (_, isOwn) => {
  const REJECT = 'PUT /maintenances/maintenances/:id/reject';
  const ticket = ticketAt(RESOLVED);
  const app = await open(ticket);
  await app.tap('Lịch sử');
  await app.see('Đã giải quyết');
  await app.tap('Thêm lựa chọn');
  await app.tap('Từ chối');
  await app.type('Nhập nội dung', 'Vẫn còn hỏng');
  if (isOwn) {
    current.backend.fail(REJECT, 'lost', 1);
    await app.tap('Xác nhận');
    await waitFor(() => expect(current.backend.calls(REJECT)).toHaveLength(1), { interval: 1 });
    current.backend.fail('*', 'offline');
    await app.see(/chưa rõ đã gửi được hay chưa/);
    await app.tap('Đóng');
  }
  const repair = ticket.trackings.find(({ status }) => status === RESOLVED)!;
  ticket.trackings.push({ ...repair, description: 'Đã thay máy mới' });
  ticket.status = RESOLVED;
  current.backend.mend();
  await app.tap('Xác nhận');
  await app.see(/vừa được cập nhật ở nơi khác: đã được làm lại/);
  expect(ticket.status).toBe(RESOLVED);
  await app.tap('Đóng');
  await app.tap('Xác nhận');
  await app.see('Bạn đã từ chối ticket thành công!');
  expect(ticket.status).toBe(REJECTED);
});

describe('a comment', () => {
  const COMMENT = 'POST /maintenances/maintenances/:id/comments';

  test('is kept when it is refused, and shown with what others have written meanwhile', async () => {
    const ticket = ticketAt(RESOLVED, { comments: [] });
    const app = await open(ticket);
    await app.see('Chưa có bình luận');
    await app.type('Nhận xét…', 'Máy lạnh vẫn chảy nước');
    current.backend.fail(COMMENT, 'errors', 1);
    await app.tap('Gửi');
    await app.tap('Đóng');
    expect(ticket.comments).toEqual([]);

    const author = current.backend.world.people.warehouse;
    ticket.comments.push({ author, content: 'Tôi đang đến', created_at: '2026-12-23T09:00:00+07:00' });
    await app.tap('Gửi');
    await app.see('Bình luận (2)');
    await app.see('Tôi đang đến');
    expect(ticket.comments.map(({ content }) => content)).toEqual(['Tôi đang đến', 'Máy lạnh vẫn chảy nước']);
  });

  test.each(['nothing', 'employee_id'])(
    'is written once when its answer got lost, and twice when it is meant twice, where the service leaves out %s',
    async (field) => {
      leaveOut(field);
      const ticket = ticketAt(RESOLVED, { comments: [] });
      const app = await open(ticket);
      await app.type('Nhận xét…', 'Cảm ơn ');
      current.backend.fail(COMMENT, 'lost', 1);
      await app.tap('Gửi');
      await app.see('Bình luận (1)');
      await app.type('Nhận xét…', 'Cảm ơn');
      await app.tap('Gửi');
      await app.see('Bình luận (2)');
      expect(ticket.comments).toHaveLength(2);
    },
  );

  test('is written once more by who has seen the first, whose answer got lost', async () => {
    const ticket = ticketAt(RESOLVED, { comments: [] });
    const write = async () => {
      const app = await open(ticket);
      await app.see(ticket.comments.length > 0 ? 'Cảm ơn' : 'Chưa có bình luận');
      await app.type('Nhận xét…', 'Cảm ơn');
      await app.tap('Gửi');
      return app;
    };
    current.backend.fail(COMMENT, 'lost', 1);
    const first = write();
    await waitFor(() => expect(ticket.comments).toHaveLength(1), { interval: 1 });
    current.backend.fail('*', 'offline');
    await (await first).see(/chưa rõ đã gửi được hay chưa/);
    current.backend.mend();
    await write();
    await waitFor(() => expect(ticket.comments).toHaveLength(2));
  });

  test('is there once it was sent, though the network went right after', async () => {
    const app = await open(ticketAt(RESOLVED, { comments: [] }));
    await app.see('Chưa có bình luận');
    await app.type('Nhận xét…', 'Bao giờ đến?');
    loseNetworkAfter('/comments {');
    await app.tap('Gửi');
    await app.see(/Lỗi kết nối/);
    await app.see('Bao giờ đến?');
    await app.see('Bình luận (1)');
  });

  test('is not called lost while it is on its way', async () => {
    const app = await open(ticketAt(RESOLVED, { comments: [] }));
    await app.type('Nhận xét…', 'Bao giờ đến?');
    current.backend.fail(COMMENT, { delay: 400 }, 1);
    await app.tap('Gửi');
    await app.see('Đang gửi');
    await app.goBack();
    await app.see(/^Bình luận đang được gửi/);
    await app.tap('Hủy');
    await app.see('Bình luận (1)');
  });
});
