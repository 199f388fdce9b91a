/*
 * Drives the managers' leave screens against a simulated backend and checks both what is seen and
 * what the backend then holds. The tests take a request straight out of the backend's data, open a
 * screen and go through it by its visible labels. Changing that request halfway plays the part of
 * somebody else who acts while the manager is looking.
 */
import { screen } from '@testing-library/react-native';

import { APPROVED, NEED_VERIFY, NEW, VERIFIED, VERIFYING } from '@/config/leaveStatus';

import { leaveOf, type LeaveRequest } from '../../../../backend/features/leave/createLeave';
import { openScreen } from '../../../../jest/openScreen';
import { givePhotos } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend('storeManager');

/**
 * Finds the pharmacist's first request whose fields equal all the wanted ones. The comparison is
 * by ===, so it suits plain values and not arrays such as images. What comes back is the backend's
 * own object: writing to it changes what the app will load, and the app's actions show up in it.
 */
function requestWith(wanted: Partial<LeaveRequest>) {
  const { world } = current.backend;
  const requests = leaveOf(world).requestsOf(world.people.pharmacist);
  return requests.find((request) =>
    Object.entries(wanted).every(([key, value]) => request[key as keyof LeaveRequest] === value),
  )!;
}

test('a manager narrows the list and acts from it; the filter is still in force after a look at the own leave', async () => {
  // Must come before the next line, which then finds another request that is still new.
  requestWith({ db_status: NEW, total_day_off: 4 }).db_status = APPROVED;
  const request = requestWith({ db_status: NEW });
  const app = await openScreen('DayOffContainer');
  await app.tap('Xét duyệt');
  await app.tap('Bộ lọc');
  await app.type('Mã nhân viên', '10001');
  await app.tap('Mới');
  await app.tap('Áp dụng bộ lọc');
  await app.see('Nguyễn Thị Thu Hà');
  await app.gone('Phạm Thị Lan');

  await app.tap('Thêm lựa chọn');
  await app.tap('Chấp nhận đơn xin phép');
  await app.see('Bạn có chắc chắn muốn "Chấp nhận" đơn nghỉ phép của Nguyễn Thị Thu Hà ?');
  await app.tap('Đồng ý');
  await app.tap('OK');
  expect(request.db_status).toBe(APPROVED);
  // The row stays although the filter asks for new requests, because the list changes it in place
  // instead of loading again.
  expect(app.sees('Nguyễn Thị Thu Hà')).toBe(true);

  // Coming back loads the list again under the same filter, and the request approved a moment ago
  // falls out.
  await app.tap('Lịch sử');
  await app.tap('Xét duyệt');
  // The store has requests, but none that the filter lets through.
  await app.see('Không có đơn xin phép nào phù hợp với bộ lọc');
  expect(screen.getByLabelText('Bộ lọc')).toHaveAccessibilityValue({ text: 'đang lọc' });

  // The employee code is still filled in from before, so only the status needs to be picked anew.
  await app.tap('Bộ lọc');
  await app.tap('Đã duyệt');
  await app.tap('Áp dụng bộ lọc');
  await app.see('Nguyễn Thị Thu Hà');
  expect(app.sees('Phạm Thị Lan')).toBe(false);
});

test('the photos that a manager accepts are those that the manager saw', async () => {
  const request = requestWith({ db_verify_status: VERIFYING });
  const app = await openScreen('ManageDayOffDetailScreen', { db_id: request.db_id });
  const accept = async () => {
    await app.tap('Chờ xác thực');
    await app.tap('Chấp nhận');
    await app.see('Bạn có chắc chắn muốn "Chấp nhận" hình ảnh xác thực của Nguyễn Thị Thu Hà ?');
    await app.tap('Đồng ý');
  };
  await app.see('Chờ xác thực');
  // The screen has loaded by now, so the manager sees the old photos while the backend holds
  // another.
  request.images = ['http://localhost/other.jpg'];
  await accept();
  await app.see('Đơn nghỉ phép vừa thay đổi. Vui lòng xem lại trước khi thực hiện.');
  await app.tap('Đóng');
  // The refused attempt must leave the request untouched. The second one passes, as nothing has
  // changed since the manager was told to look again.
  expect(request.db_verify_status).toBe(VERIFYING);
  await accept();
  await app.see('Thao tác thành công');
  expect(request.db_verify_status).toBe(VERIFIED);
});

test("a colleague's approval does not pass for one's own that never went out", async () => {
  const request = requestWith({ db_status: NEW });
  Object.assign(request, { total_day_off: 1 });
  const app = await openScreen('ManageDayOffDetailScreen', { db_id: request.db_id });
  const approve = async () => {
    await app.tap(/^chấp nhận$/i);
    await app.tap('Đồng ý');
  };
  await app.see(/^chấp nhận$/i);
  // Fails the detail query once, so the first attempt ends before its mutation is sent.
  current.backend.fail('ManageStoreDateOffRequestDetailQuery', 'offline', 1);
  await approve();
  await app.see('Lỗi kết nối');
  await app.tap('Đóng');
  // The status is now the one that the manager wanted, but by another's hand; the next attempt has
  // to report a change and not a success.
  request.db_status = APPROVED;
  await approve();
  await app.see('Đơn nghỉ phép vừa thay đổi. Vui lòng xem lại trước khi thực hiện.');
  await app.tap('Đóng');
  await app.see('Đã duyệt');
  // Neither of the two attempts may have reached the mutation.
  expect(current.backend.calls('ApproveStoreDateOffRequestMutation')).toEqual([]);
});

test('a manager hands in the certificate of somebody else, and the request is verified at once', async () => {
  const request = requestWith({ db_status: APPROVED, db_verify_status: NEED_VERIFY });
  const app = await openScreen('ManageDayOffDetailScreen', { db_id: request.db_id });
  givePhotos('trang-1.jpg', 'trang-2.jpg');
  await app.tap('Thêm ảnh');
  await app.see('Là hình gốc, không scan và photocopy');
  await app.tap('Tiếp tục');
  await app.tap('Thư viện');
  await app.tap('Gửi xác thực');
  await app.tap('OK');
  expect(app.topRoute().routeName).toBe('ManageDayOffDetailScreen');
  // toMatchObject compares arrays by length and order too, so exactly the two picked photos must
  // have arrived.
  expect(request).toMatchObject({
    db_verify_status: VERIFIED,
    images: [/trang-1/, /trang-2/].map(expect.stringMatching),
  });
});
