import { appTest } from './harness/appTest';

appTest('an employee finds the store, puts a favourite on home and opens features', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'storeManager' });
  await app.see('VP001 - Văn phòng Talvenoria, Quận 10');
  await app.tap('Cập nhật cửa hàng');
  await app.see('HCM001 - 23 Nguyễn Trãi, Quận 1');

  // Far down in the catalogue, and so not on home.
  await app.tap('Điều chỉnh');
  await app.type('Tìm kiếm tính năng...', 'nghi phep');
  await app.tap('Nghỉ phép');
  await app.tap('Lưu');
  await app.see('Bạn đã lưu thành công');
  await app.tap('OK');
  await app.tap('Quay lại');
  await app.see('Nghỉ phép');

  await app.page.reload();
  await app.see('HCM001 - 23 Nguyễn Trãi, Quận 1');
  await app.see('Nghỉ phép');

  // Supervisors are asked which way they want to go.
  await app.tap('Xem thêm');
  await app.type('Tìm kiếm tính năng..', 'stock location');
  await app.tap('Stock Location');
  await app.tap('Nhân viên audit');
  await app.page.getByPlaceholder('Tìm kiếm tính năng..').waitFor({ state: 'hidden' });
});
