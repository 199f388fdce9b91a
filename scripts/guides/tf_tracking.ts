import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'storeManager' });
  await app.showToCamera();
  await app.tap('Xem thêm');
  await tap('coming/step_11', 'TF tracking');
  await app.page.waitForTimeout(1000);
  await tap('coming/step_21', 'Shipped');
  await point('coming/step_31', 'Trạng thái đơn hàng');
  await app.goBack();

  await tap('history/step_11', 'Lịch sử');
  await app.page.waitForTimeout(1000);
  const [day] = await app.page.getByText(/^\d\d-\d\d-\d{4}$/).allInnerTexts();
  await tap('history/step_21', day!);

  await tap('find/step_11', 'Quét mã TF');
  await point('find/step_21', 'Nhập thông tin tìm kiếm');
};

export default walk;
