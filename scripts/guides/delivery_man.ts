/*
 * Covers a delivery's stages as a pharmacist: creating it from a scanned transfer, starting #5200,
 * completing #5198 and cancelling. The first two end at a pointed button and go back, which brings
 * the list up for the next order.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('create/step_11', 'Delivery Man');
  await tap('create/step_21', 'Tạo đơn');
  await tap('create/step_31', 'Quét mã');
  await app.showToCamera('ITRF240499');
  // Waits until the scanned transfer has been read.
  await app.see('Chuyển từ: HCM001');
  await point('create/step_41', 'Giao ngay');
  await app.tap('Quay lại');

  await tap('start/step_21', '#5200');
  await point('start/step_31', 'Lưu và giao hàng');
  await app.tap('Quay lại');

  await tap('complete/step_11', '#5198');
  app.givePhotos('Đã giao');
  await tap('complete/step_21', 'Chụp ảnh hàng đã giao');
  await app.see('Xem ảnh 1');
  await point('complete/step_31', 'Hoàn tất');

  // Nothing has gone back since #5198 was opened, so the cancelling starts from that order.
  await tap('cancel/step_11', 'Huỷ đơn');
  await app.type('Lý do huỷ đơn', 'Cửa hàng nhận đã đóng cửa');
  await point('cancel/step_21', 'Huỷ');
};

export default walk;
