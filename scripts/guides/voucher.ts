import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, point, tap } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('activate/step_11', 'Kích hoạt voucher');
  await point('activate/step_21', 'Hướng camera vào mã vạch hoặc QR');
  await app.showToCamera('TVN100001');
  await app.type('Số điện thoại khách hàng', '0903123456');
  await point('activate/step_31', 'Số điện thoại khách hàng');
  await point('activate/step_32', 'ACTIVE');
};

export default walk;
