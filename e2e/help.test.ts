import { appTest } from './harness/appTest';

appTest('an employee reads how to check in, and finds an answer in the FAQ', async ({ backend, openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.tap('Chấm công');
  await app.tap('Hướng dẫn');
  await app.see('Khi đã đến cửa hàng, chạm "BẮT ĐẦU".');
  await app.page.waitForFunction('document.querySelector(`img[src*="/guides/"]`)?.naturalHeight > 0');
  await app.goBack();
  await app.tap('Đóng');

  await app.tap('Trình đơn');
  await app.tap('FAQ');
  await app.tap('Chấm công và ca làm');
  await app.type('Nhập nội dung', 'QUÊN');
  await app.page.keyboard.press('Enter');
  await app.tap('Tôi quên chấm công khi vào ca hoặc kết thúc ca');
  await app.tap('Ca đã qua ghi "Vắng mặt" hoặc "Chưa hoàn thành"');
  await app.see('Bạn gửi lý do để quản lý xác nhận ca đó:');

  backend.fail('markAsReadFaqMutation', 500, 1);
  await app.tap('Đã đọc');
  await app.tap('Đóng');
  await app.tap('Đã đọc');
  await app.see('Đã ghi nhận');
});
