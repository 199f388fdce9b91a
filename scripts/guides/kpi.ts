/*
 * Shows a pharmacist's KPI screen, pointing at the personal view and then opening the month picker
 * from March 2026.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, point, tap } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('view/step_11', 'KPI');
  await point('view/step_21', 'Cá nhân');
  await tap('view/step_31', 'Tháng 03/2026');
  await point('view/step_32', 'Tháng 2');
};

export default walk;
