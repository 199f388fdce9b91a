/*
 * Exchanges a customer's stamps for a gift as a pharmacist: find the customer by phone, choose a
 * gift, confirm with a one-time code and look at the exchange list. Step names do not follow
 * running order; step_91 and step_92 are side cases shown on the way.
 */
import { GIFT_CODE } from '../../backend/features/gifts/answers';
import type { GuideWalk } from './GuideWalk';

/**
 * The search field's placeholder, used both to tap the field and to type into it.
 */
const SEARCH = 'Nhập số điện thoại khách hàng…';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('gift/step_11', 'Tích tem đổi quà');
  await point('gift/step_21', 'Hướng camera vào mã vạch hoặc QR code sđt để tiến hành tìm kiếm khách hàng');
  await app.tap(SEARCH);
  await app.type(SEARCH, '0903100011');
  await app.tap('Tìm kiếm');
  // The first number leads to the offer to sync the customer's details; a second one is then typed
  // to find the customer used from here on.
  await point('gift/step_91', 'Đồng bộ thông tin');
  await app.type(SEARCH, '0903100001');
  await tap('gift/step_22', 'Tìm kiếm');
  await app.tap('Nguyễn Thị Thu Thảo');

  await tap('gift/step_31', 'Khăn mặt cotton');
  await tap('gift/step_32', 'Đổi quà');
  await tap('gift/step_41', 'Gửi OTP');
  await tap('gift/step_51', 'OK');
  // This code leads to the retry button, which the walk shows before entering the code that the
  // backend's answers export.
  await app.type('Nhập mã OTP', '246801');
  await app.tap('Xác nhận');
  await tap('gift/step_92', 'Thử lại');
  await app.type('Nhập mã OTP', GIFT_CODE);
  await tap('gift/step_61', 'Xác nhận');
  await tap('gift/step_71', 'Tiếp tục đổi quà');
  for (let screen = 0; screen < 2; screen++) await app.goBack();
  await tap('gift/step_81', 'Danh sách đổi quà');
};

export default walk;
