import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'areaManager' });
  await app.tap('Xem thêm');
  await tap('list/step_11', 'Mặt bằng');
  await app.see('58 SCORE');
  await point('list/step_12', 'Nhập địa chỉ, khu vực để tìm kiếm mặt bằng…');
  await tap('list/step_13', '148 Lê Văn Sỹ, Phường 1');
  await point('list/step_21', 'See the map >');
  await app.goBack();

  await app.type('Nhập địa chỉ, khu vực để tìm kiếm mặt bằng…', '283 Điện Biên Phủ');
  await app.see('84 SCORE');
  await tap('judge/step_11', 'Thêm lựa chọn');
  await tap('judge/step_12', 'Đánh giá mặt bằng');
  await point('judge/step_21', 'Parking Space: Medium');
  await point('judge/step_22', 'Lưu');
  await app.goBack();
  await point('judge/step_31', 'Publish');

  await tap('create/step_11', 'Thêm mặt bằng');
  await app.type('Nhập địa chỉ, khu vực', '23 nguyen trai quan 1');
  await app.tap('23 Nguyễn Trãi, Phường 12, Quận 1, TP. Hồ Chí Minh');
  await app.page.waitForTimeout(1500);
  await tap('create/step_12', 'Lưu');
  await app.page.locator('.maplibregl-canvas').waitFor({ state: 'detached' });
  await point('create/step_21', 'Thành Phố/tỉnh, bắt buộc: Vui lòng chọn');
  await tap('create/step_22', 'site Owner');
  await app.type('Tên chủ nhà, bắt buộc', 'Lê Văn Tám');
  await app.type('Số điện thoại chủ nhà, bắt buộc', '0903000111');
  await point('create/step_23', 'Lưu');
};

export default walk;
