import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const supervisor = await open({ signedInAs: 'storeManager' });
  await supervisor.tap('duyet/step_11', 'Xem thêm');
  await supervisor.tap('duyet/step_12', 'Đăng ký khoá học');
  await supervisor.tap('duyet/step_13', 'Tôi là người duyệt đăng ký');
  await supervisor.tap('duyet/step_21', 'Duyệt đăng ký');
  await supervisor.app.see('Chương trình đào tạo');
  await supervisor.tap('duyet/step_31', 'Duyệt đăng ký');
  await supervisor.app.tap('Đóng');
  await supervisor.tap('duyet/step_41', 'Duyệt nhiều đăng ký');
  await supervisor.app.see('Phạm Thị Lan');
  await supervisor.tap('duyet/step_42', 'Chọn tất cả');
  await supervisor.point('duyet/step_43', 'Duyệt đăng ký');
  await supervisor.app.goBack();
  await supervisor.point('duyet/step_51', 'Xem lịch đào tạo');
};

export default walk;
