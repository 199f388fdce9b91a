import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  const openNewest = () => app.page.getByText('Chi tiết hạng mục').first().tap();

  await app.open('TAB_POSM_TRACKING_SCREEN');
  await point('posm/step_11', 'Chi tiết hạng mục');
  await openNewest();
  await app.tap('Chọn Kệ đầu dãy');
  await point('posm/step_21', 'Chọn Kệ đầu dãy');
  await point('posm/step_31', 'Đã nhận (1)');
  await app.goBack();

  await tap('promotion/step_11', 'Khuyến mãi');
  await openNewest();
  await point('promotion/step_21', 'Số lượng còn lại');
  await app.page.getByRole('checkbox').first().tap();
  await point('promotion/step_31', 'Đã nhận (1)');
  await app.goBack();

  await tap('gift/step_11', 'Quà tặng');
  await openNewest();
  await app.tap('Chọn Gấu bông');
  await point('gift/step_21', 'Chọn Gấu bông');
  await point('gift/step_31', 'Chưa nhận (1)');
};

export default walk;
