import type { AppPage } from './harness/AppPage';
import { appTest } from './harness/appTest';

/** Puts a notice away. */
async function read(app: AppPage, notice: string) {
  await app.see(notice);
  await app.tap('OK');
}

async function begin(app: AppPage, action: string) {
  await app.tap('Thêm lựa chọn');
  await app.tap(action);
}

async function showResult(app: AppPage, photo: string) {
  app.givePhotos(photo);
  await app.tap('Tải hình ảnh kết quả xử lý');
  await app.tap('Máy ảnh');
  await app.see('Xem ảnh 1');
  await app.tap('Xác nhận');
}

appTest('a store raises a ticket, talks about it, and confirms the repair', async ({ openApp }) => {
  const problem = 'Máy lạnh chảy nước xuống kệ';
  const store = await openApp({ signedInAs: 'pharmacist' });
  await store.tap('Xem thêm');
  await store.tap('Bảo trì');
  await store.tap('Tạo yêu cầu');
  await store.tap('Chọn loại yêu cầu');
  await store.tap('Sửa chữa thiết bị');
  store.givePhotos('Máy lạnh', 'Kệ ướt');
  await store.tap('Bấm vào đây để đăng hình yêu cầu');
  await store.tap('Thư viện');
  await store.see('Xem ảnh 2');
  await store.type('Nhập nội dung yêu cầu', problem);
  await store.tap('Rất gấp');
  await store.tap('Gửi Yêu cầu');
  await read(store, 'Bạn đã tạo ticket thành công!');
  await store.tap(problem);
  await store.type('Nhận xét…', 'Nước sắp chảy vào thuốc');
  await store.tap('Gửi');
  await store.see('Bình luận (1)');

  const maintainer = await openApp({ signedInAs: 'warehouse' });
  await maintainer.tap('Xem thêm');
  await maintainer.tap('Bảo trì');
  await maintainer.tap(problem);
  await maintainer.see('Nước sắp chảy vào thuốc');
  await begin(maintainer, 'Tiếp nhận');
  await maintainer.tap('Tiếp nhận');
  await read(maintainer, 'Bạn đã nhận ticket thành công!');
  await maintainer.see('Tiếp nhận');
  await begin(maintainer, 'Hoàn Thành');
  await showResult(maintainer, 'Đã sửa');
  await read(maintainer, 'Bạn đã hoàn thành ticket!');
  await maintainer.see('Đã giải quyết');

  await store.goBack();
  await store.page.getByRole('radio', { name: 'Đã giải quyết' }).tap();
  await store.tap(problem);
  await begin(store, 'Xác nhận');
  await showResult(store, 'Khô rồi');
  await read(store, 'Bạn đã xác nhận thành công!');
  await store.tap('4 sao');
  await store.type('Nhập nội dung đánh giá', 'Nhanh và sạch');
  await store.tap('Gửi đánh giá');
  await read(store, 'Cảm ơn đánh giá của bạn');
  await store.tap('Lịch sử');
  await store.see('Nhanh và sạch');
});
