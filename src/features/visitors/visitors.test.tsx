import { screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { storage } from '@/platform/storage';

import { visitorsOf } from '../../../backend/features/visitors/createVisitors';
import { openScreen } from '../../../jest/openScreen';
import { givePhotos, leaveOut, loseNetworkAfter } from '../../../jest/phone';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';

afterEach(() => jest.useRealTimers());
const current = withBackend();

const name = 'Lương Văn Can';

/** Who came some minutes ago and is still inside, under a name that nobody else has. */
const newest = () => Object.assign(visitorsOf(current.backend.world).visitors[0]!, { name });

async function register() {
  const app = await openScreen('VISITOR_LIST_SCREEN');
  await app.tap('Đăng ký khách mới');
  givePhotos('face.jpg');
  await app.tap('Chụp ảnh khách');
  await app.tap('Chụp ảnh mới');
  await app.type('Họ tên (*)', name);
  await app.type('Công ty', 'Điện lạnh Hưng Thịnh');
  await app.type('Người cần gặp (*)', 'Trần Minh Khoa');
  await app.tap('Thời gian vào: Vui lòng chọn');
  await app.tap('Chọn');
  await app.tap('Lưu');
  await app.see('Vui lòng nhập đầy đủ thông tin');
  await app.tap('OK');
  await app.tap('Khu vực (*): Vui lòng chọn');
  await app.tap('Phòng họp');
  return app;
}

test('a visitor whose registration gets lost comes once, and is named nowhere on the phone', async () => {
  const { visitors } = visitorsOf(current.backend.world);
  const count = visitors.length;
  const app = await register();
  current.backend.fail('CreateVisitorMutation', 'offline', 1);
  await app.tap('Lưu');
  await app.see(/Lỗi kết nối|Mất kết nối/);
  expect(storage.get('lostTries')).not.toContain(name);
  await app.tap('Đóng');
  leaveOut('company');
  current.backend.fail('CreateVisitorMutation', 'lost', 1);
  await app.tap('Lưu');
  await app.see('Tạo mới thành công');
  await app.tap('OK');
  await app.see(name);
  expect(visitors).toHaveLength(count + 1);
  expect(visitors[0]).toMatchObject({ name, place: 'Phòng họp', identity_number: '' });
});

test('a visitor who is filled in anew some minutes after a lost answer comes once', async () => {
  const { visitors } = visitorsOf(current.backend.world);
  const count = visitors.length;
  const app = await register();
  current.backend.fail('CreateVisitorMutation', 'lost', 1);
  const findNetwork = loseNetworkAfter('CreateVisitorMutation');
  await app.tap('Lưu');
  await app.see(/Mất kết nối/);
  findNetwork();
  screen.unmount();

  setToday(dayjs().add(5, 'minutes').format());
  const anew = await register();
  await anew.tap('Lưu');
  await anew.see(/^Bạn đã tạo lượt đăng ký này ở lần gửi trước/);
  expect(visitors).toHaveLength(count + 1);
});

test('who comes back within the hour is registered anew, or not at all', async () => {
  const { visitors } = visitorsOf(current.backend.world);
  Object.assign(newest(), {
    company: null,
    contact_person: 'Trần Minh Khoa',
    instrument_name: null,
    identity_number: null,
  });
  const count = visitors.length;
  const app = await register();
  current.backend.fail('CreateVisitorMutation', 'offline', 1);
  await app.tap('Lưu');
  await app.see(/Lỗi kết nối|Mất kết nối/);
  await app.tap('Đóng');
  await app.tap('Lưu');
  await app.see('Tạo mới thành công');
  expect(visitors).toHaveLength(count + 1);
});

test('a visitor leaves once: an exit that a colleague has recorded stays', async () => {
  const visitor = newest();
  const app = await openScreen('VISITOR_LIST_SCREEN');
  await app.tap(name);
  await app.see('Check out');
  const exit = dayjs().format('YYYY-MM-DD HH:mm');
  visitor.checked_out_time = exit;
  await app.tap('Check out');
  await app.see(/đã được ghi nhận ra về lúc/);
  expect(current.backend.calls('CheckOutVisitorMutation')).toHaveLength(0);
});

test('a visitor who has left is gone, though the network went right after', async () => {
  newest();
  const app = await openScreen('VISITOR_LIST_SCREEN');
  await app.tap(name);
  loseNetworkAfter('CheckOutVisitorMutation');
  await app.tap('Check out');
  await app.see('Cập nhật thành công');
  await app.tap('OK');
  await app.gone('Check out');
});

test('the filter selects the tab, and its times hold for other tabs', async () => {
  const app = await openScreen('VISITOR_LIST_SCREEN');
  await app.tap('Bộ lọc');
  await app.tap('Đã ra');
  await app.tap('Từ: Vui lòng chọn');
  await app.tap('Chọn');
  await app.tap('Áp dụng');
  const lastSearch = () => current.backend.calls('VisitorsQuery').at(-1)!.variables;
  const from = { checked_in_time_greater_than_equal: expect.any(String) };
  await waitFor(() => expect(lastSearch()).toMatchObject({ ...from, status: 'Checked_Out' }));
  await app.tap('Tất cả');
  await waitFor(() => expect(lastSearch()).not.toHaveProperty('status'));
  expect(lastSearch()).toMatchObject(from);
  await app.see(/^Giờ vào từ \d\d\//);
  await app.tap('Bộ lọc');
  await app.tap('Reset');
  await app.tap('Áp dụng');
  await waitFor(() => expect(lastSearch()).toEqual({ name_like: '', page: 1, limit: 20 }));
  expect(app.sees(/^Giờ vào/)).toBe(false);
});

test('where all have left, nobody is found inside', async () => {
  for (const visitor of visitorsOf(current.backend.world).visitors) {
    visitor.checked_out_time ??= dayjs().format('YYYY-MM-DD HH:mm');
  }
  const app = await openScreen('VISITOR_LIST_SCREEN');
  await app.tap('Đã vào');
  await app.see('Không tìm thấy kết quả');
});
