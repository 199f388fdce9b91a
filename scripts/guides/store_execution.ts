import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, point, tap } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('photograph/step_11', 'Store Execution');
  await point('photograph/step_21', 'Tháng chăm sóc tim mạch');
  // This one has a single task.
  await app.tap('Ra mắt kem chống nắng mới');
  app.givePhotos('Kệ chăm sóc da');
  await tap('photograph/step_31', 'Thêm hình');
  await app.tap('Thư viện');
  await app.tap('OK');
  await point('photograph/step_32', 'Hoàn thành');
};

export default walk;
