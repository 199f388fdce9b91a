import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'areaManager' });
  await app.tap('Xem thêm');
  await tap('check/step_11', 'Stock Location');
  await tap('check/step_21', 'Nhân viên kho');
  await tap('check/step_31', 'Scan');
  await app.showToCamera('8936000000035');
  await tap('check/step_32', 'Bắt đầu quét mã');
  await tap('check/step_41', 'B7-15');
  await tap('check/step_51', 'Ghi nhận sai vị trí');
  await app.type('Nhập note', 'Kệ trống, hàng nằm ở kệ bên cạnh');
  await tap('check/step_52', 'Gửi');
  await app.tap('Đóng');
  for (let screen = 0; screen < 3; screen++) await app.goBack();

  await app.tap('Stock Location');
  await tap('audit/step_21', 'Nhân viên audit');
  await tap('audit/step_31', 'Chưa cập nhật');
  await tap('audit/step_41', 'P00003 - B7-15');
  await app.see('Amoxicillin 500mg');
  await point('audit/step_51', 'Xác nhận đã cập nhật');
};

export default walk;
