/*
 * Carries one repair request from report to rating, with a store session and a warehouse session
 * working on it in turn. The pharmacist creates it, the warehouse receives and completes it, and
 * the pharmacist then confirms the result. The store session stays open while the warehouse works
 * and is picked up again where it stopped.
 */
import type { GuideWalk } from './GuideWalk';

/**
 * The text typed into the request is how both sessions find it later, so it must stay the same
 * throughout.
 */
const problem = 'Máy lạnh chảy nước xuống kệ';

const walk: GuideWalk = async (open) => {
  const store = await open({ signedInAs: 'pharmacist' });
  await store.app.tap('Xem thêm');
  await store.tap('create/step_11', 'Bảo trì');
  await store.tap('create/step_12', 'Tạo yêu cầu');
  await store.app.tap('Chọn loại yêu cầu');
  await store.tap('create/step_21', 'Sửa chữa thiết bị');
  // Both photos are supplied before the library is opened.
  store.app.givePhotos('Máy lạnh', 'Kệ ướt');
  await store.app.tap('Bấm vào đây để đăng hình yêu cầu');
  await store.app.tap('Thư viện');
  await store.app.type('Nhập nội dung yêu cầu', problem);
  await store.app.tap('Rất gấp');
  await store.point('create/step_22', 'Xem ảnh 1');
  await store.tap('create/step_23', 'Gửi Yêu cầu');
  await store.app.tap('OK');

  await store.tap('filter/step_21', 'Bộ lọc');
  await store.tap('filter/step_31', 'Lọc dữ liệu');

  await store.tap('detail/step_11', problem);
  await store.point('detail/step_21', 'Lịch sử');
  await store.tap('detail/step_22', 'Thêm lựa chọn');
  await store.tap('detail/step_31', 'Chỉnh sửa');
  await store.app.see('Chỉnh sửa yêu cầu');
  // Leaves the edit form without changing the request, since the warehouse still has to find it by
  // the same text.
  await store.app.goBack();

  const { app, point, tap } = await open({ signedInAs: 'warehouse' });
  await app.tap('Xem thêm');
  await app.tap('Bảo trì');
  await app.tap(problem);
  await app.tap('Thêm lựa chọn');
  await tap('cancel/step_12', 'Huỷ Yêu cầu');
  await app.type('Nhập nội dung', 'Cửa hàng gửi trùng');
  // Cancelling is shown but not confirmed. The form is closed and the question agreed to, which
  // leaves the request open to be received next.
  await point('cancel/step_21', 'Xác nhận');
  await app.tap('Đóng');
  await app.tap('Đồng ý');
  await app.tap('Thêm lựa chọn');
  await tap('receive/step_12', 'Tiếp nhận');
  // The menu entry and the form's button share a label, so the form must be on screen before the
  // second tap.
  await app.see('Thời gian dự kiến thực hiện');
  await tap('receive/step_13', 'Tiếp nhận');
  await app.tap('OK');
  await app.tap('Thêm lựa chọn');
  await tap('complete/step_12', 'Hoàn Thành');
  app.givePhotos('Đã sửa');
  await app.tap('Tải hình ảnh kết quả xử lý');
  await app.tap('Máy ảnh');
  // Waits for the result photo to be attached before confirming.
  await app.see('Xem ảnh 1');
  await tap('complete/step_21', 'Xác nhận');
  await app.tap('OK');

  // The store session is still on the request it opened earlier, so it goes back to the list
  // first.
  await store.app.goBack();
  // The request's status has changed since the store last listed it, so it is looked for among all
  // of them.
  await store.app.tap('Tất cả');
  await store.app.tap(problem);
  await store.app.tap('Thêm lựa chọn');
  await store.tap('rate/step_12', 'Xác nhận');
  store.app.givePhotos('Khô rồi');
  await store.app.tap('Tải hình ảnh kết quả xử lý');
  await store.app.tap('Máy ảnh');
  // The store's own photo must also be attached before it confirms the work and reaches the
  // rating.
  await store.app.see('Xem ảnh 1');
  await store.tap('rate/step_21', 'Xác nhận');
  await store.app.tap('OK');
  await store.point('rate/step_22', 'Gửi đánh giá');
};

export default walk;
