/*
 * Shows a store manager both answers to a visit on a chosen day, accepting and refusing, in one
 * session.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, point, tap } = await open({ signedInAs: 'storeManager' });
  await app.tap('Xem thêm');
  await tap('answer/step_11', 'Xác nhận DSKV');
  await tap('answer/step_21', 'Chọn ngày');
  await app.tap('thứ ba, 3 tháng 3');
  await tap('answer/step_31', 'Xác nhận');
  await point('answer/step_32', 'Đồng ý');
  // Backs out of accepting, so the same visit is still there to be refused in the next step.
  await app.tap('Hủy');
  await tap('answer/step_41', 'Từ chối');
  await app.type('Lý do của bạn', 'Hôm đó không có ai đến');
  await point('answer/step_42', 'Gửi ngay');
};

export default walk;
