/*
 * Checks shelf K01 against its POG as a pharmacist, pointing at K02 on the way and at the store
 * picker afterwards.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('check/step_11', 'POG');
  await point('check/step_21', 'K02');
  await tap('check/step_22', 'Chọn K01');
  await tap('check/step_23', 'Check POG');
  await app.tap('OK');
  await point('store/step_11', 'Chọn cửa hàng');
};

export default walk;
