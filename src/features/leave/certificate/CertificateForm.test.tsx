import { waitFor } from '@testing-library/react-native';

import { APPROVED, NEED_VERIFY, VERIFYING } from '@/config/leaveStatus';
import { callLimits } from '@/data/callService';

import { leaveOf } from '../../../../backend/features/leave/createLeave';
import { openScreen } from '../../../../jest/openScreen';
import { givePhotos } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const UPLOAD = 'UploadAttachmentStoreDateOffRequestMutation';

const current = withBackend();

async function takeCertificate() {
  const { world } = current.backend;
  const request = leaveOf(world)
    .requestsOf(world.people.pharmacist)
    .find((each) => each.db_status === APPROVED && each.db_verify_status === NEED_VERIFY)!;
  const app = await openScreen('DayOffDetailScreen', { db_id: request.db_id });
  givePhotos('trang-1.jpg');
  await app.tap('Thêm ảnh');
  await app.tap('Tiếp tục');
  await app.tap('Thư viện');
  return { app, request };
}

test('a certificate that arrived shows at once, also when the phone’s back button closes the thanks', async () => {
  const { app, request } = await takeCertificate();
  await app.tap('Gửi xác thực');
  await app.see(/^Thông tin xác thực của bạn đã được gửi thành công/);
  await app.goBack();
  await app.see('Chờ xác thực');
  expect(request.images).toEqual([expect.stringContaining('trang-1')]);
});

/** Ends with photos that have arrived, in a form that knows nothing of it. */
async function sendTooLate() {
  const { withFiles } = callLimits;
  callLimits.withFiles = 200;
  current.backend.fail(UPLOAD, { delay: 2000 }, 1);
  const { app, request } = await takeCertificate();
  await app.tap('Gửi xác thực');
  await app.see('Lỗi kết nối');
  callLimits.withFiles = withFiles;
  await app.tap('Đóng');
  await waitFor(() => expect(request.db_verify_status).toBe(VERIFYING));
  return { app, request };
}

test('photos that arrived after the app had given up are not sent again', async () => {
  const { app } = await sendTooLate();
  await app.tap('Gửi xác thực');
  await app.see(/^Thông tin xác thực của bạn đã được gửi thành công/);
  expect(current.backend.calls(UPLOAD)).toHaveLength(1);
});

test('a page that was added since then does not count as sent with them, and why it can no more be is said', async () => {
  const { app, request } = await sendTooLate();
  givePhotos('trang-2.jpg');
  await app.tap('Thêm ảnh');
  await app.tap('Thư viện');
  await app.see('Xem ảnh 2');
  await app.tap('Gửi xác thực');
  await app.see(/^Nội dung của lần gửi trước đã được ghi nhận, không có những gì bạn vừa sửa/);
  expect(request.images).toEqual([expect.stringContaining('trang-1')]);
  await app.tap('Đóng');
  await app.see(/đang chờ xác thực. Nếu còn thiếu trang/);
  expect(app.sees('Gửi xác thực')).toBe(false);
  expect(app.sees('Thêm ảnh')).toBe(false);
});
