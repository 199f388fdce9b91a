/*
 * Follows course sign-up from both sides. A pharmacist signs up for an open class and looks at its
 * progress and schedule, then a store manager approves sign-ups, first a single one and then
 * several at once.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const learner = await open({ signedInAs: 'pharmacist' });
  await learner.tap('dang_ky/step_11', 'Xem thêm');
  await learner.tap('dang_ky/step_12', 'Đăng ký khoá học');
  await learner.tap('dang_ky/step_13', 'Tôi là người đăng ký');
  await learner.tap('dang_ky/step_21', 'Danh sách lớp đang mở');
  await learner.tap('dang_ky/step_22', 'Đăng ký');
  await learner.tap('dang_ky/step_23', 'Xác nhận');
  // The result message has to be closed before the status tab can be reached.
  await learner.app.tap('OK');
  await learner.tap('theo_doi/step_11', 'Tình trạng đăng ký');
  await learner.tap('theo_doi/step_12', 'Đã hoàn thành');
  await learner.tap('theo_doi/step_21', 'Xem lịch học');
  await learner.point('theo_doi/step_22', 'Tư vấn thuốc không kê đơn - Lớp 3');

  const supervisor = await open({ signedInAs: 'storeManager' });
  await supervisor.tap('duyet/step_11', 'Xem thêm');
  await supervisor.tap('duyet/step_12', 'Đăng ký khoá học');
  await supervisor.tap('duyet/step_13', 'Tôi là người duyệt đăng ký');
  await supervisor.tap('duyet/step_21', 'Duyệt đăng ký');
  // The next tap uses the same label as the one before. Waiting for the programme text makes sure
  // that it lands on the opened sign-up.
  await supervisor.app.see('Chương trình đào tạo');
  await supervisor.tap('duyet/step_31', 'Duyệt đăng ký');
  await supervisor.app.tap('Đóng');
  await supervisor.tap('duyet/step_41', 'Duyệt nhiều đăng ký');
  // Waits for a learner to be listed, so that selecting all has rows to act on.
  await supervisor.app.see('Phạm Thị Lan');
  await supervisor.tap('duyet/step_42', 'Chọn tất cả');
  await supervisor.point('duyet/step_43', 'Duyệt đăng ký');
  // The group approval was pointed at rather than tapped, so the walk just goes back to reach the
  // schedule button.
  await supervisor.app.goBack();
  await supervisor.point('duyet/step_51', 'Xem lịch đào tạo');
};

export default walk;
