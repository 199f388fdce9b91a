import type { GuideWalk } from './GuideWalk';

const problem = 'Thiếu 2 hộp sữa so với phiếu giao';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('create/step_11', 'Kho TLQ');
  await tap('create/step_21', 'Tạo yêu cầu');
  app.givePhotos('Thùng hàng', 'Phiếu giao');
  await app.tap('Bấm vào đây để đăng hình yêu cầu');
  await app.tap('Thư viện');
  await app.type('Nhập nội dung yêu cầu', problem);
  await point('create/step_31', 'Xem ảnh 1');
  await app.tap('Chọn yêu cầu');
  await tap('create/step_32', 'Giao thiếu hàng');
  await tap('create/step_33', 'Gửi Yêu cầu');
  await app.tap('OK');

  await tap('cancel/step_21', problem);
  await tap('cancel/step_31', 'Thêm lựa chọn');
  await tap('cancel/step_32', 'Huỷ Yêu cầu');
  await tap('cancel/step_41', 'Đồng ý');
  await app.tap('OK');

  await tap('search/step_21', 'Bộ lọc');
  await tap('search/step_31', 'Lọc dữ liệu');

  await tap('rate/step_21', 'Hoàn Thành');
  await tap('rate/step_31', 'Đánh giá');
  await point('rate/step_41', 'Gửi đánh giá WH');
};

export default walk;
