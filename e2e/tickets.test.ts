import 'dayjs/locale/vi';

import type { AppPage } from './harness/AppPage';
import { appTest } from './harness/appTest';

/** Puts a notice away. */
async function read(app: AppPage, notice: string) {
  await app.see(notice);
  await app.tap('OK');
}

appTest('a store asks for a repair, gets it, and rates it', async ({ backend, openApp }) => {
  const problem = 'Máy lạnh chảy nước xuống kệ';
  const store = await openApp({ signedInAs: 'pharmacist' });
  await store.open('ListRequest');
  await store.tap('Tạo yêu cầu');
  store.givePhotos('Máy lạnh', 'Kệ ướt');
  await store.tap('Bấm vào đây để đăng hình yêu cầu');
  await store.tap('Thư viện');
  await store.see('Xem ảnh 2');
  await store.type('Nhập nội dung yêu cầu', problem);
  await store.tap('Chọn bộ phận');
  await store.tap('Bảo Trì - Điện, máy lạnh, cửa, kệ và bảng hiệu');
  await store.tap('Gửi Yêu cầu');
  await read(store, 'Tạo yêu cầu thành công');

  const maintainer = await openApp({ signedInAs: 'warehouse' });
  await maintainer.open('ListRequest');
  await maintainer.tap(problem);
  await maintainer.see('Xem ảnh 2');
  await maintainer.tap('Thêm lựa chọn');
  await maintainer.tap('Tiếp nhận');
  const day = backend.world.now().add(1, 'month').date(15).locale('vi');
  await maintainer.tap('Thời gian dự kiến thực hiện');
  await maintainer.tap('Tháng sau');
  await maintainer.tap(day.format('dddd, D MMMM'));
  await maintainer.tap('Chọn');
  await maintainer.tap('Tiếp nhận');
  await read(maintainer, 'Tiếp nhận yêu cầu thành công.');

  await maintainer.tap(problem);
  await maintainer.tap('Thêm lựa chọn');
  await maintainer.tap('Hoàn Thành');
  maintainer.givePhotos('Đã sửa');
  await maintainer.tap('Tải hình ảnh kết quả xử lý');
  await maintainer.tap('Máy ảnh');
  await maintainer.see('Xem ảnh 1');
  await maintainer.type('Chi phí', '350000');
  await maintainer.tap('Xác nhận');
  await read(maintainer, 'Đã xác nhận hoàn thành yêu cầu.');

  await store.tap(problem);
  await store.page.getByText(`Dự kiến thực hiện: ${day.format('DD/MM/YY')}`).waitFor();
  await store.see('Chi phí thực hiện 350,000 VNĐ');
  await store.tap('Thêm lựa chọn');
  await store.tap('Đánh giá');
  await store.tap('4 sao');
  await store.type('Nhập nội dung đánh giá', 'Nhanh và sạch');
  await store.tap('Gửi đánh giá');
  await read(store, 'Gửi đánh giá thành công');
  await store.tap(problem);
  await store.see('Nhanh và sạch');
});
