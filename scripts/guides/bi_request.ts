/*
 * Fills in a new BI request as a store manager, then opens an existing one to show its status. The
 * send button is pointed at rather than tapped, so the walk backs out of the filled form before
 * following BI00059.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'storeManager' });
  await app.tap('Xem thêm');
  await tap('send/step_11', 'BI Request');
  await app.see('BI00060');
  await tap('send/step_12', 'Gửi yêu cầu');
  await app.type('Nhập tiêu đề', 'Khách mới theo tuần');
  await point('send/step_21', 'Tiêu đề');
  await app.type('Nhập nội dung', 'Số khách mua lần đầu mỗi tuần trong quý này, để đặt mục tiêu cho ca tối.');
  await point('send/step_22', 'Nội dung');
  await point('send/step_23', 'Gửi yêu cầu');
  await app.goBack();
  // Agrees to the prompt that follows going back from the filled form; the list is needed next.
  await app.tap('Đồng ý');
  await tap('follow/step_11', 'BI00059');
  await point('follow/step_12', 'Tình trạng hiện tại');
};

export default walk;
