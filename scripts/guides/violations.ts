import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('report/step_11', 'Vi phạm');
  await tap('report/step_12', 'Ghi nhận vi phạm mới');
  app.givePhotos('Lối thoát hiểm');
  await tap('report/step_21', 'Chụp ảnh vi phạm');
  await app.tap('Chụp ảnh mới');
  await app.see('Xem ảnh 1');
  await tap('report/step_22', 'Nhân viên, bắt buộc: Vui lòng chọn');
  await app.tap('Trần Minh Khoa');
  await app.tap('Loại vi phạm, bắt buộc: Vui lòng chọn');
  await app.tap('An toàn phòng cháy chữa cháy');
  await app.tap('Tuần tra, bắt buộc: Vui lòng chọn');
  await app.tap('Kiểm tra đột xuất');
  await app.type('Nội dung vi phạm, bắt buộc', 'Thùng hàng che lối thoát hiểm');
  await tap('report/step_23', 'Lưu');
  await app.tap('OK');
  await tap('look/step_11', 'Trần Minh Khoa');
  await point('look/step_12', 'Xem ảnh 1');
};

export default walk;
