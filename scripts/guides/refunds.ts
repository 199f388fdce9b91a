import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'areaManager' });
  await app.tap('Xem thêm');
  await tap('month/step_11', 'Hoàn tiền chênh lệch');
  await tap('month/step_21', 'Chọn tháng: 03/2026');
  await app.tap('Tháng 2');
  await tap('month/step_22', 'OK');
  await point('month/step_31', 'Tiền tháng 02/2026');
  await tap('store/step_11', 'CẬP NHẬT');
  await app.type('Nhập mã cửa hàng', 'HCM002');
  await point('store/step_12', 'HCM002');
};

export default walk;
