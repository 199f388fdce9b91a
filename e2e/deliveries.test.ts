import type { AppPage } from './harness/AppPage';
import { appTest } from './harness/appTest';

/** Puts a notice away. */
async function read(app: AppPage, notice: string) {
  await app.see(notice);
  await app.tap('OK');
}

async function searchFor(app: AppPage, code: string) {
  await app.type('Tìm kiếm mã Bill/TF', code);
  await app.page.keyboard.press('Enter');
}

appTest('a driver delivers a scanned transfer, and cancels another order', async ({ openApp }) => {
  const driver = await openApp({ signedInAs: 'pharmacist' });
  await driver.tap('Xem thêm');
  await driver.tap('Delivery Man');
  await driver.tap('Tạo đơn');
  await driver.tap('Quét mã');
  await driver.showToCamera('ITRF240499');
  await driver.see('Chuyển từ: HCM001');
  await driver.tap('Chỉ tạo đơn');
  await read(driver, 'Đã tạo đơn');

  await searchFor(driver, 'ITRF240499');
  await driver.tap('#5201');
  await driver.tap('Lưu và giao hàng');
  await read(driver, 'Đã bắt đầu giao đơn');
  driver.givePhotos('Đã giao');
  await driver.tap('Chụp ảnh hàng đã giao');
  await driver.see('Xem ảnh 1');
  await driver.tap('Hoàn tất');
  await driver.tap('Xác nhận');
  await driver.tap('Đơn hàng được giao thành công.');
  await driver.see('Thời gian hoàn tất');
  await driver.tap('Về danh sách đơn');
  await driver.see('Hoàn tất');

  await searchFor(driver, 'ITRF240486');
  await driver.tap('#5198');
  await driver.tap('Huỷ đơn');
  await driver.type('Lý do huỷ đơn', 'Cửa hàng nhận đã đóng cửa');
  await driver.tap('Huỷ');
  await read(driver, 'Đã huỷ đơn');
  await driver.see('Cửa hàng nhận đã đóng cửa');
  await driver.tap('Về danh sách đơn');
  await driver.see('Đã huỷ');
});
