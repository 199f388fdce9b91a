import type { AppPage } from './harness/AppPage';
import { appTest } from './harness/appTest';

/** Draws the map under its pin, from the middle to a corner. */
async function dragMap({ page }: AppPage) {
  const { x, y, width, height } = (await page.locator('.maplibregl-canvas').boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 3, y + height / 3, { steps: 5 });
  await page.mouse.up();
}

async function choose(app: AppPage, field: string, area: string) {
  await app.tap(`${field}, bắt buộc: Vui lòng chọn`);
  await app.tap(area);
}

appTest('an employee proposes premises for a store, and mends what was written', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await app.tap('Giới thiệu mặt bằng');
  await app.see('Tổng số tiền dự kiến bạn có:');
  await app.page.getByRole('button', { name: 'Tạo mặt bằng' }).tap();

  for (const view of ['Bên trái', 'Chính diện', 'Bên phải']) {
    app.givePhotos(view);
    await app.tap(`Thêm hình ảnh: ${view}`);
    await app.tap('Chụp ảnh');
    await app.see(`Xem ảnh: ${view}`);
  }
  await choose(app, 'Thành Phố/tỉnh', 'TP. Hồ Chí Minh');
  await choose(app, 'Quận/huyện', 'Quận 1');
  await choose(app, 'Phường/xã', 'Phường 2');

  await app.tap('Latitude: Vui lòng chọn');
  await app.type('Nhập địa chỉ, khu vực', '23 nguyen trai quan 1');
  await app.tap('23 Nguyễn Trãi, Phường 12, Quận 1, TP. Hồ Chí Minh');
  await dragMap(app);
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.page.locator('.maplibregl-canvas').waitFor({ state: 'detached' });
  const street = await app.page.getByLabel('Đường, bắt buộc').inputValue();
  expect(street).toMatch(/^\S/);

  await app.type('Số nhà, bắt buộc', '77B');
  await app.type('Chiều ngang (m), bắt buộc', '6');
  await app.type('Chiều dài (m), bắt buộc', '18,5');
  await app.type('Diện tích (m²), bắt buộc', '111');
  await app.type('Giá thuê (triệu đồng/tháng), bắt buộc', '42,5');
  await app.type('Tên chủ nhà', 'Lê Văn Tám');
  await app.type('Số điện thoại chủ nhà, bắt buộc', '0903000111');
  await app.tap('Gửi thông tin');
  await app.see('Mặt bằng đã được tạo thành công!');
  await app.tap('Xác nhận');

  await app.tap('Danh sách');
  await app.type('Nhập địa chỉ, khu vực', `77b ${street}`);
  await app.tap('#1401');
  await app.see('42.5 tr/tháng');
  await app.tap('Sửa');
  await app.type('Giá thuê (triệu đồng/tháng), bắt buộc', '40');
  await app.tap('Cập nhật');
  await app.see('Mặt bằng đã được cập nhật thành công!');
  await app.tap('Xác nhận');
  await app.see('40 tr/tháng');
});

appTest(
  'a manager adds a site, scores it until it can be published, and publishes it',
  async ({ openApp }) => {
    const app = await openApp({ signedInAs: 'areaManager' });
    await app.tap('Xem thêm');
    await app.tap('Mặt bằng');
    await app.tap('Thêm mặt bằng');

    await app.type('Nhập địa chỉ, khu vực', '23 nguyen trai quan 1');
    await app.tap('23 Nguyễn Trãi, Phường 12, Quận 1, TP. Hồ Chí Minh');
    await dragMap(app);
    await app.tap('Lưu');
    await app.page.locator('.maplibregl-canvas').waitFor({ state: 'detached' });
    await choose(app, 'Thành Phố/tỉnh', 'TP. Hồ Chí Minh');
    await choose(app, 'Quận/huyện', 'Quận 1');
    await choose(app, 'Phường/xã', 'Phường 2');
    await app.type('Đường, bắt buộc', 'Nguyễn Trãi');
    await app.type('Số nhà, bắt buộc', '77B');
    await app.type('Chiều rộng(m), bắt buộc', '6');
    await app.type('Chiều dài(m), bắt buộc', '18,5');
    await app.type('Diện tích(m2), bắt buộc', '111');
    await app.type('Rental Price, bắt buộc', '42500000');
    await choose(app, 'Loại cửa hàng', 'Drugstore');
    await choose(app, 'Cluster Type', 'Khu dân cư');
    await choose(app, 'Include VAT', 'Individual');
    app.givePhotos('Chính diện');
    await app.tap('Thêm hình ảnh: Chính diện');
    await app.tap('Chụp ảnh');
    await app.see('Xem ảnh: Chính diện');
    await app.tap('site Owner');
    await app.type('Tên chủ nhà, bắt buộc', 'Lê Văn Tám');
    await app.type('Số điện thoại chủ nhà, bắt buộc', '0903000111');
    await app.tap('Lưu');
    await app.see('Thêm mới thành công');
    await app.tap('Đồng ý');

    await app.type('Nhập địa chỉ, khu vực để tìm kiếm mặt bằng…', '77b nguyen trai');
    await app.see('0 SCORE');
    await app.tap('Thêm lựa chọn');
    await app.tap('Đánh giá mặt bằng');
    for (const fact of [
      'Two Way Street',
      'Long Lease',
      'Street Corner',
      'Land Certificate',
      'Building Permit',
    ])
      await app.tap(fact);
    await app.type('Motorbikes Per Hour', '950');
    for (const [fact, level] of [
      ['Parking Space', 'Hight'],
      ['Pharmacies Nearby', 'Low'],
    ]) {
      await app.tap(`${fact}: Select`);
      await app.tap(level!);
      await app.see(`${fact}: ${level}`);
    }
    await app.tap('Lưu');
    await app.tap('OK');
    await app.see('Cập nhật thành công!');
    await app.tap('OK');
    await app.tap('Đóng');

    await app.see('Qualified');
    await app.tap('Publish');
    await app.see('Bạn muốn publish site này ?');
    await app.tap('OK');
    await app.see('Cập nhật thành công!');
  },
);
