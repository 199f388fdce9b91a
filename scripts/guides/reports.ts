import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'areaManager' });
  await app.tap('Xem thêm');
  await tap('read/step_11', 'Báo cáo');
  await app.see('Doanh thu cửa hàng');
  await point('read/step_21', 'Chạm để tìm kiếm');
  await tap('read/step_22', 'Chi tiết');
  await app.goBack();
  await app.goBack();
  await tap('store/step_11', 'Thông tin CH');
  await tap('store/step_21', 'Nhập mã cửa hàng');
  await app.type('Nhập mã cửa hàng', 'HCM00');
  await tap('store/step_22', 'HCM003');
};

export default walk;
