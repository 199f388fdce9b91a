import { appTest } from './harness/appTest';

appTest('an employee finds the store, puts a favourite on home and opens features', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'storeManager', inStore: false });
  /** Searches the features, and waits until only what was found is left. */
  async function search(field: string, text: string) {
    await app.type(field, text);
    await app.page.getByText('Marketing', { exact: true }).waitFor({ state: 'hidden' });
  }
  await app.see('VP001 - Văn phòng Talvenoria, Quận 10');
  await app.tap('Cập nhật cửa hàng');
  await app.see('HCM001 - 23 Nguyễn Trãi, Quận 1');

  // Far down in the catalogue, and so not on home.
  await app.tap('Điều chỉnh');
  await search('Tìm kiếm tính năng...', 'nghi phep');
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
  await search('Tìm kiếm tính năng..', 'stock location');
  await app.tap('Stock Location');
  await app.tap('Nhân viên audit');
  await app.page.getByPlaceholder('Tìm kiếm tính năng..').waitFor({ state: 'hidden' });
});

appTest('who visits many stores takes one from the list, wherever the phone is', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'areaManager', position: { latitude: 11, longitude: 107 } });
  await app.tap('Cập nhật cửa hàng');
  await app.tap('Sử dụng GPS');
  await app.see('Vị trí không chính xác');
  await app.tap('Đóng');
  await app.see('Không có cửa hàng trong khu vực');

  await app.tap('Cập nhật cửa hàng');
  await app.tap('Danh sách cửa hàng');
  await app.type('Nhập mã cửa hàng cần tìm', 'hcm005');
  await app.tap('HCM005');
  await app.see('HCM005 - 400 Lê Văn Sỹ, Quận 1');
});
