import dayjs from 'dayjs';

import { GIFT_CODE } from '../backend/features/gifts/answers';
import { stampsOf } from '../backend/features/gifts/stampsOf';
import { appTest } from './harness/appTest';

appTest('exchanges stamps with a one-time code, wrong at first', async ({ backend, openApp }) => {
  const { customers, exchanges } = stampsOf(backend.world);
  const { user } = customers[0]!;
  const before = exchanges.length;
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await app.tap('Tích tem đổi quà');
  await app.showToCamera(user.code);
  await app.see('19 tem');
  await app.showToCamera();

  await app.tap('Hộp chia thuốc 7 ngày');
  await app.tap('Đổi quà');
  await app.tap('SMS OTP');
  await app.tap('Gửi OTP');
  await app.see('Gửi mã OTP thành công');
  // A scanner handset types the code without a touch.
  const setHandset = (data: boolean) =>
    app.dispatch(`{ type: 'App/CHECK_SCAN_DEVICE', payload: { data: ${data} } }`);
  await setHandset(true);
  await app.tap('OK');
  await app.see('Nhập mã OTP');
  await app.page.keyboard.type('000000');
  await app.tap('Xác nhận');
  await setHandset(false);
  await app.see('Mã OTP không đúng hoặc đã được sử dụng');
  await app.tap('Thử lại');

  await app.tap('Quét mã');
  await app.showToCamera(GIFT_CODE);
  await app.see('Vui lòng nhập OTP để xác nhận đổi quà');
  await app.showToCamera();
  backend.fail('CreateMarketingStampExchangeMutation', 'lost', 1);
  await app.tap('Xác nhận');
  await app.see('Đổi quà thành công');
  await app.tap('Tiếp tục đổi quà');
  await app.see('11 tem');
  await app.see('2 lần');

  await app.goBack();
  await app.tap('Danh sách đổi quà');
  // Until the list has loaded again, it only has what this customer got before today.
  await app.see(dayjs(exchanges[0]!.created_at).format('DD/MM/YYYY'));
  // The latest comes first; the same customer stands further down too.
  await app.findAll(user.name).first().tap();
  await app.see('Quà đã nhận');
  await app.see('Hộp chia thuốc 7 ngày');
  expect(exchanges).toHaveLength(before + 1);
  expect(exchanges[0]).toMatchObject({ gift: { name: 'Hộp chia thuốc 7 ngày' }, customer: { user } });
});
