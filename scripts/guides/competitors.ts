/*
 * Adds a competitor's store as a pharmacist in two stages: an address is found and saved on a map,
 * then a form takes the area, the competitor and a photo. The form is filled but ends with a point
 * at the create button.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('create/step_11', 'Cửa hàng đối thủ');
  await app.see('Nhà thuốc Tâm Hoà Phát');
  await tap('create/step_12', 'Thêm cửa hàng đối thủ');
  // Typed without accents; the suggestion tapped next carries the full accented address.
  await app.type('Nhập địa chỉ, khu vực', '23 nguyen trai quan 1');
  await app.tap('23 Nguyễn Trãi, Phường 12, Quận 1, TP. Hồ Chí Minh');
  // Gives the map a fixed moment to settle on the chosen address before the save step.
  await app.page.waitForTimeout(1500);
  await tap('create/step_13', 'Lưu');
  // The map must be gone from the page before the form's pickers are used.
  await app.page.locator('.maplibregl-canvas').waitFor({ state: 'detached' });
  await tap('create/step_21', 'Thành Phố/tỉnh, bắt buộc: Vui lòng chọn');
  await app.tap('TP. Hồ Chí Minh');
  // The area is chosen from the widest level down: city, then district, then ward.
  await app.tap('Quận/huyện, bắt buộc: Vui lòng chọn');
  await app.tap('Quận 1');
  await app.tap('Phường/xã, bắt buộc: Vui lòng chọn');
  await app.tap('Phường 2');
  await tap('create/step_22', 'Chọn đối thủ, bắt buộc: Vui lòng chọn');
  await app.tap('Dược phẩm Hạnh Nguyên');
  await point('create/step_23', 'Thêm hình ảnh: Chính diện');
  await point('create/step_24', 'Tạo');
};

export default walk;
