import type { AppPage } from './harness/AppPage';
import { appTest } from './harness/appTest';

/** Puts a notice away. */
async function read(app: AppPage, notice: string) {
  await app.see(notice);
  await app.tap('OK');
}

async function choose(app: AppPage, field: string, option: string) {
  await app.tap(`${field}: Vui lòng chọn`);
  await app.tap(option);
}

async function takePhoto(app: AppPage, tile: string, name: string) {
  app.givePhotos(name);
  await app.tap(tile);
  await app.tap('Chụp ảnh mới');
  await app.see('Xem ảnh 1');
}

appTest(
  'what a store writes down in the course of a day arrives with its photos',
  async ({ backend, openApp }) => {
    const app = await openApp({ signedInAs: 'pharmacist' });
    await app.tap('Xem thêm');

    await app.tap('Vi phạm');
    await app.tap('Ghi nhận vi phạm mới');
    await takePhoto(app, 'Chụp ảnh vi phạm', 'Lối thoát hiểm');
    await choose(app, 'Nhân viên, bắt buộc', 'Trần Minh Khoa');
    await choose(app, 'Loại vi phạm, bắt buộc', 'An toàn phòng cháy chữa cháy');
    await choose(app, 'Tuần tra, bắt buộc', 'Kiểm tra đột xuất');
    await app.type('Nội dung vi phạm, bắt buộc', 'Thùng hàng che lối thoát hiểm');
    await app.tap('Lưu');
    await read(app, 'Tạo vi phạm thành công');
    await app.tap('Trần Minh Khoa');
    await app.see('Thùng hàng che lối thoát hiểm');
    await app.see('Xem ảnh 1');
    await app.goBack();
    await app.goBack();

    await app.tap('Visitor');
    await app.tap('Đăng ký khách mới');
    await takePhoto(app, 'Chụp ảnh khách', 'Khách');
    await app.type('Họ tên (*)', 'Lương Văn Can');
    await app.tap('Thời gian vào: Vui lòng chọn');
    await app.tap('Chọn');
    await app.type('Công ty', 'Điện lạnh Hưng Thịnh');
    await app.type('Người cần gặp (*)', 'Trần Minh Khoa');
    await choose(app, 'Khu vực (*)', 'Phòng họp');
    await app.tap('Lưu');
    await read(app, 'Tạo mới thành công');
    await app.tap('Lương Văn Can');
    await app.tap('Check out');
    await read(app, 'Cập nhật thành công');
    await app.see('Thời gian ra');
    await app.goBack();
    await app.page.getByRole('tab', { name: 'Đã ra' }).tap();
    await app.see('Lương Văn Can');
    await app.goBack();

    await app.tap('Check List');
    await app.see('Hoàn thành 1/6');
    await app.tap('Ghi nhiệt độ tủ mát buổi sáng (08:00-09:00)');
    backend.fail('POST /upload-service/upload/images', 'offline', 1);
    app.givePhotos('Nhiệt kế');
    await app.tap('Thêm hình');
    await app.tap('Đóng');
    await app.tap('Hoàn thành');
    await read(app, '1 ảnh chưa tải lên được. Vui lòng chạm "Thử lại" trên ảnh, hoặc xoá ảnh đó.');
    await app.tap('Tải lại ảnh');
    await app.page.getByLabel('Đang tải ảnh lên').waitFor({ state: 'detached' });
    await app.type('Nhập ghi chú', '5 độ');
    await app.tap('Hoàn thành');
    await read(app, 'Cập nhật thành công');
    await app.see('Hoàn thành 2/6');
    await app.see('Chú ý: 5 độ');
  },
);
