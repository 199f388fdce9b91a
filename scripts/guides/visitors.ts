import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('register/step_11', 'Visitor');
  await tap('register/step_12', 'Đăng ký khách mới');
  app.givePhotos('Khách');
  await tap('register/step_21', 'Chụp ảnh khách');
  await app.tap('Chụp ảnh mới');
  await app.see('Xem ảnh 1');
  await app.type('Họ tên (*)', 'Lương Văn Can');
  await app.tap('Thời gian vào: Vui lòng chọn');
  await app.tap('Chọn');
  await app.type('Công ty', 'Điện lạnh Hưng Thịnh');
  await app.type('Người cần gặp (*)', 'Trần Minh Khoa');
  await tap('register/step_22', 'Khu vực (*): Vui lòng chọn');
  await app.tap('Phòng họp');
  await tap('register/step_23', 'Lưu');
  await app.tap('OK');
  await tap('leave/step_11', 'Lương Văn Can');
  await tap('leave/step_12', 'Check out');
  await app.tap('OK');
  await app.goBack();
  await tap('filter/step_11', 'Bộ lọc');
  await point('filter/step_12', 'Từ: Vui lòng chọn');
};

export default walk;
